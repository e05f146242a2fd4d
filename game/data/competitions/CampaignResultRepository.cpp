/*
 * Stores the user's wins against campaign clubs and finds them by id, opponent, league, chapter or
 * type. A new win is added as a row, and a better one overwrites it through UpdateResult. The
 * presence of a row is itself the information that a club is beaten, so no row may be added for a
 * loss.
 */
#include "data/competitions/CampaignResultRepository.h"

#include "data/tables/CampaignClubs.h"
#include "storage/Storage.h"

void CampaignResultRepository::AddDataToTable(int id, int chapter, int leagueId, int opId, const std::string& ranked, int myScore,
                                              int opScore) {
    // The braces fill a CampaignResult by position, so this order must follow the order of its
    // fields.
    AddDataToTable({id, chapter, leagueId, opId, ranked, myScore, opScore});
}

void CampaignResultRepository::UpdateResult(int opponentID, const std::string& ranked, int myScore, int opponentScore) {
    // Throws if the club has no row yet. The new score isn't compared with the old one; that is up
    // to the caller.
    CampaignResult result = GetCampaignResultByOpponentID(opponentID).value();
    result.RANKED = ranked;
    result.MYSCORE = myScore;
    result.OPPONENTSCORE = opponentScore;
    Database::Update(result);
}

int CampaignResultRepository::ResultCount() {
    // With ids 0, 1 and 4 the count is 3, but the highest id plus one is 5, so 5 is returned and
    // no id is used twice. An empty table gives 0.
    return Database::Scalar<int>("SELECT MAX(COUNT(*), IFNULL(MAX(ID) + 1, 0)) FROM CampaignResult");
}

std::vector<CampaignResult> CampaignResultRepository::GetListCampaignResults() {
    return Database::Query<CampaignResult>("SELECT * FROM CampaignResult");
}

std::optional<CampaignResult> CampaignResultRepository::GetCampaignResultByID(int id) {
    return Database::First<CampaignResult>("SELECT * FROM CampaignResult WHERE ID =?", id);
}

std::optional<CampaignResult> CampaignResultRepository::GetCampaignResultByOpponentID(int id) {
    return Database::First<CampaignResult>("SELECT * FROM CampaignResult WHERE OPPONENTID =?", id);
}

std::optional<CampaignResult> CampaignResultRepository::GetCampaignResultByOpponentIDAndLeagueID(int oppId, int leagueId) {
    return Database::First<CampaignResult>("SELECT * FROM CampaignResult WHERE OPPONENTID = ? AND LEAGUEID = ?", oppId, leagueId);
}

std::vector<CampaignResult> CampaignResultRepository::GetListCampaignResultsByLeague(int leagueId) {
    return Database::Query<CampaignResult>("SELECT * FROM CampaignResult WHERE LEAGUEID =?", leagueId);
}

std::vector<CampaignResult> CampaignResultRepository::GetListCampaignResultsByChapter(int chapter) {
    return Database::Query<CampaignResult>("SELECT * FROM CampaignResult WHERE CHAPTER =?", chapter);
}

std::vector<CampaignResult> CampaignResultRepository::GetListCampaignResultsByType(int Type) {
    // Each type covers a block of CampaignClubs::count ids. If that were 20, type 2 would be ids
    // 40 to 59, and a type outside 0 to 3 would be 80 to 99.
    const int first = CampaignClubs::count * (Type >= 0 && Type < 4 ? Type : 4);
    return Database::Query<CampaignResult>("SELECT * FROM CampaignResult WHERE ID >= ? AND ID <= ?", first,
                                           first + CampaignClubs::count - 1);
}

bool CampaignResultRepository::CheckFinalCampaign(int idTeam) { return GetCampaignResultByOpponentID(idTeam).has_value(); }

void CampaignResultRepository::SetTableDataNew(const std::vector<CampaignResult>& listResults) {
    // Deleting and refilling are one change, so a failure in between can't cost the user his
    // results. An empty list leaves an empty table.
    Transaction transaction;
    DeleteTable();
    SetTableData(listResults);
    transaction.Commit();
}
