/*
 * Finds the building row whose level is nearest to the one asked for.
 */
#include "data/club/BuildingRepository.h"

Building BuildingRepository::GetBuildingByID(int ID) {
    // If the top row is 10, level 12 gets row 10. An empty table makes value() throw.
    return Database::First<Building>("SELECT * FROM BUILDING ORDER BY ABS(ID - ?) LIMIT 1", ID).value();
}
