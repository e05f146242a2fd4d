/*
 * Reads the exhibition pool whole or narrowed by type, by type and exact rating, or by ID, and
 * deletes players by ID. The list queries give an empty vector when nothing matches, and the
 * lookup by ID an empty optional.
 */
#include "data/pools/PoolExhibitionRepository.h"

std::vector<PoolExhibitionUse> PoolExhibitionRepository::GetListPoolExhibiton() {
    return Database::Query<PoolExhibitionUse>("SELECT * FROM POOLEXHIBITIONUSE");
}

std::vector<PoolExhibitionUse> PoolExhibitionRepository::GetListPoolExhibitonByType(int type) {
    return Database::Query<PoolExhibitionUse>("SELECT * FROM POOLEXHIBITIONUSE WHERE TYPE =?", type);
}

std::vector<PoolExhibitionUse> PoolExhibitionRepository::GetListPoolExhibitonByTypeandOVR(int type, int OVR) {
    return Database::Query<PoolExhibitionUse>("SELECT * FROM POOLEXHIBITIONUSE WHERE TYPE = ? AND OVR = ?", type, OVR);
}

std::optional<PoolExhibitionUse> PoolExhibitionRepository::GetPlayerByID(int ID) {
    return Database::First<PoolExhibitionUse>("SELECT * FROM POOLEXHIBITIONUSE WHERE ID =?", ID);
}

void PoolExhibitionRepository::DeleteListPlayers(const std::vector<int>& playerIds) {
    // One statement runs for each ID. An empty list does nothing, and an ID without a row deletes
    // nothing.
    for (const int id : playerIds) Database::Execute("DELETE FROM POOLEXHIBITIONUSE WHERE ID = ?", id);
}
