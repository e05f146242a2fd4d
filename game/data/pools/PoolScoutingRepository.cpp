/*
 * Lists the IDs in the scouting pool, fetches the full row for one of them and deletes a player's
 * row by ID.
 */
#include "data/pools/PoolScoutingRepository.h"

std::optional<PoolScouting> PoolScoutingRepository::GetPlayerByID(int id) {
    return Database::First<PoolScouting>("SELECT * FROM POOLSCOUTING WHERE ID =?", id);
}

std::vector<int> PoolScoutingRepository::GetListPoolScouting() { return Database::Column<int>("SELECT ID FROM POOLSCOUTING"); }
void PoolScoutingRepository::RemovePlayer(int id) { Database::Execute("DELETE FROM POOLSCOUTING WHERE ID = ?", id); }
