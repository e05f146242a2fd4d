/*
 * Looks up clubs by id, league or tier, sums their bond, and draws opponents for the daily league
 * and the cups. Both draws take one club from each configured group, so the order of the groups
 * carries over into the result, and callers rely on it.
 */
#include "data/competitions/TeamRepository.h"

#include "base/Random.h"
#include "data/store/SqlQueryUtils.h"
#include "data/tables/CampaignClubs.h"
#include "data/tables/ExhibitionConfig.h"
#include "data/tables/LeagueLogicConfig.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/preferences/ProfilePreferences.h"

namespace {
// Never the club that the user leads.
std::vector<int> DrawOneOfEach(const auto& groups, std::string_view user) {
    std::vector<int> clubs;
    for (const auto& group : groups) {
        // A copy, because the user's club is removed from it and the configured groups must stay
        // as they are. Each group needs at least one other club to pick from.
        std::vector<int> others(group.begin(), group.end());
        std::erase(others, ProfilePreferences::LoadTeamIDPrefers());
        // Here user is the name of the random stream, not a club. Groups are drawn independently,
        // so the clubs differ only if no two groups share one.
        clubs.push_back(Random(user).Pick(others));
    }
    return clubs;
}
}  // namespace

std::vector<Teams> TeamRepository::GetListTeams() { return Database::Query<Teams>("SELECT * FROM Teams"); }
std::vector<Teams> TeamRepository::GetListTeamsCampaign() {
    return Database::Query<Teams>("SELECT * FROM Teams WHERE ID <= ?", CampaignClubs::count);
}

std::vector<Teams> TeamRepository::GetListTeamsByLeague(int leagueId) {
    return Database::Query<Teams>("SELECT * FROM Teams WHERE LEAGUEID =?", leagueId);
}

std::optional<Teams> TeamRepository::GetTeamInDbByIndex(int index) {
    return Database::First<Teams>("SELECT * FROM Teams WHERE ID =?", index);
}

std::vector<Teams> TeamRepository::GetListTeamInDbByType(int type) {
    return Database::Query<Teams>("SELECT * FROM Teams WHERE TYPE = ? AND ID <= ?", type, CampaignClubs::count);
}

std::vector<Teams> TeamRepository::GetListTeamsByIds(const std::vector<int>& ids) {
    return Database::Query<Teams>(SqlQueryUtils::SelectTableWithIds("Teams", "ID", ids));
}

std::vector<Teams> TeamRepository::GetListTeamsByLeagueIds(const std::vector<int>& ids) {
    return Database::Query<Teams>(SqlQueryUtils::SelectTableWithIds("Teams", "LEAGUEID", ids));
}

// The given league itself is not counted: for 3, the sum covers the leagues with ids below 3.
int TeamRepository::GetTotalBondForLowLeagues(int leagueId) {
    return Database::Scalar<int>("SELECT SUM(RWBOND) FROM Teams WHERE LEAGUEID < ?", leagueId);
}

int TeamRepository::GetTotalBondinLeague(int leagueId, int maxIndex) {
    // INDEX is quoted because it is an SQL keyword. The position maxIndex is left out, so 4 sums
    // the clubs with a lower index.
    return Database::Scalar<int>("SELECT SUM(RWBOND) FROM Teams WHERE LEAGUEID = ? AND \"INDEX\" < ?", leagueId, maxIndex);
}

void TeamRepository::UpdateListCsTeams(const std::vector<Teams>& ltTeams) {
    // Opens no transaction of its own; a caller who needs all or none has to provide one.
    for (const Teams& team : ltTeams) UpdateTeam(team);
}

std::vector<int> TeamRepository::FindTeamInLeague() {
    constexpr std::string_view user = "daily league";
    const int level = CompetitionPreferences::GetNumberExponentLeague();
    switch (level) {
        case 1:
            return DrawOneOfEach(LeagueLogicConfig::ListIDLeague1, user);
        case 2:
            return DrawOneOfEach(LeagueLogicConfig::ListIDLeague2, user);
        case 3:
            return DrawOneOfEach(LeagueLogicConfig::ListIDLeague3, user);
        case 4:
            return DrawOneOfEach(LeagueLogicConfig::ListIDLeague4, user);
        default:
            // Levels above 4 all use the fifth list, while a level below 1 gives no opponents.
            return level > 4 ? DrawOneOfEach(LeagueLogicConfig::ListIDLeague5, user) : std::vector<int>();
    }
}

std::vector<std::vector<int>> TeamRepository::FindTeamInExhibition() {
    std::vector<std::vector<int>> modes;
    // The order from easy to insane defines the mode numbers 0 to 4 that NewExhibitionRepository
    // stores. Pointers avoid copying the groups into the initializer list.
    for (const ExhibitionConfig::Groups* groups :
         {&ExhibitionConfig::ListIDTeamLeagueEasy, &ExhibitionConfig::ListIDTeamLeagueNormal, &ExhibitionConfig::ListIDTeamLeagueHard,
          &ExhibitionConfig::ListIDTeamLeagueHardest, &ExhibitionConfig::ListIDTeamLeagueInsane})
        modes.push_back(DrawOneOfEach(*groups, "exhibition"));
    return modes;
}
