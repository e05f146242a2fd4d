/*
 * Reads the daily pool whole, by type or by row, and deletes rows from it.
 */
#include "data/pools/PoolDailyRepository.h"

std::vector<PoolDaily> PoolDailyRepository::GetListPoolDaiLy() { return Database::Query<PoolDaily>("SELECT * FROM POOLDAILY"); }

std::vector<PoolDaily> PoolDailyRepository::GetListPoolDaiLyByType(int type) {
    return Database::Query<PoolDaily>("SELECT * FROM POOLDAILY WHERE TYPE =?", type);
}

std::optional<PoolDaily> PoolDailyRepository::GetPlayerByID(int id) {
    // The id is the row's number and not PLAYERID; the same goes for RemovePlayer.
    return Database::First<PoolDaily>("SELECT * FROM POOLDAILY WHERE ID =?", id);
}

void PoolDailyRepository::RemovePlayer(int id) { Database::Execute("DELETE FROM POOLDAILY WHERE ID = ?", id); }
