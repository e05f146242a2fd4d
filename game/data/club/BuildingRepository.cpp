#include "data/club/BuildingRepository.h"

std::optional<Building> BuildingRepository::GetBuildingByID(int ID) {
    return Database::First<Building>("SELECT * FROM BUILDING WHERE ID =?", ID);
}

std::vector<Building> BuildingRepository::GetListBuildings() { return Database::Query<Building>("SELECT * FROM BUILDING"); }
