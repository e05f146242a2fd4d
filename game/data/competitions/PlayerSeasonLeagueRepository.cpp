/*
 * Reads the season league's players and adds rows to them. Adding never overwrites: a row whose id
 * is taken is skipped without an error, so the same list can be stored twice.
 */
#include "data/competitions/PlayerSeasonLeagueRepository.h"

std::vector<PlayerSeasonLeague> PlayerSeasonLeagueRepository::GetListPlayerSeasonLeague() {
    return Database::Query<PlayerSeasonLeague>("SELECT * FROM PlayerSeasonLeague");
}

std::optional<PlayerSeasonLeague> PlayerSeasonLeagueRepository::GetPlayerSeasonLeagueByID(int id) {
    return Database::First<PlayerSeasonLeague>("SELECT * FROM PlayerSeasonLeague WHERE ID =?", id);
}

void PlayerSeasonLeagueRepository::SetTableData(const std::vector<PlayerSeasonLeague>& listData) {
    for (const PlayerSeasonLeague& row : listData) AddDataToTableInPlayersUse(row.ID, row.INDEX, row.LEVEL, row.ROLE);
}

void PlayerSeasonLeagueRepository::AddDataToTableInPlayersUse(int id, int index, int level, const std::string& role) {
    // INDEX is an SQL keyword and has to be quoted to serve as a column name.
    Database::Execute(R"(INSERT OR IGNORE INTO PlayerSeasonLeague ("ID", "INDEX", "LEVEL", "ROLE") VALUES (?, ?, ?, ?))", id, index, level,
                      role);
}
