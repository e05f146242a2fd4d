/*
 * Reads the leagues whole, by id, or filtered by type and chapter, and writes back their claim
 * state. The queries return copies of rows, so changing a result does not change the table.
 */
#include "data/competitions/LeagueRepository.h"

std::vector<League> LeagueRepository::GetListLeagues() { return Database::Query<League>("SELECT * FROM League"); }
std::optional<League> LeagueRepository::GetLeagueInDbById(int id) {
    return Database::First<League>("SELECT * FROM League WHERE ID =?", id);
}

std::vector<League> LeagueRepository::GetListLeagueByType(int type) {
    return Database::Query<League>("SELECT * FROM League WHERE TYPE =?", type);
}

std::vector<League> LeagueRepository::GetListLeagueByTypeAndChapter(int type, int chapter) {
    return Database::Query<League>("SELECT * FROM League WHERE TYPE = ? AND CHAPTER = ?", type, chapter);
}

std::vector<League> LeagueRepository::GetListLeagueByChapter(int chapter) {
    return Database::Query<League>("SELECT * FROM League WHERE CHAPTER =?", chapter);
}

// The arguments are bound as claim, then id, to follow the placeholders and not the parameter
// list.
void LeagueRepository::UpdateTableList(int id, int claim) { Database::Execute("UPDATE League SET CLAIM = ? WHERE ID = ?", claim, id); }
