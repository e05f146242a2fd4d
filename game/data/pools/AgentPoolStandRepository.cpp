/*
 * Offers the agent's players within a rating range and takes out those who were signed.
 * RemovePlayer deletes the row and also notes the ID in a preference, and GetListPlayerByOVR
 * filters by that list, so a sold player stays hidden even when his row is back in the table.
 */
#include "data/pools/AgentPoolStandRepository.h"

#include "data/store/SqlQueryUtils.h"
#include "storage/Preference.h"

// An update and a cloud save bring the shipped table back, with those who were sold.
struct AgentPreferences {
    PREFERENCE_KEY(Sold, Ints, "PlayersSoldByAgents", {})
};

std::vector<AgentPoolStandard> AgentPoolStandRepository::GetListPlayerByOVR(int minOVR, int maxOVR) {
    auto players = Database::Query<AgentPoolStandard>(SqlQueryUtils::GetAllPlayerAgentStandardByOVR(minOVR, maxOVR));
    const Ints sold = AgentPreferences::Sold.Get();
    std::erase_if(players, [&](const AgentPoolStandard& player) { return std::ranges::count(sold, player.ID) > 0; });
    return players;
}

std::optional<AgentPoolStandard> AgentPoolStandRepository::GetTeamRoleInDbByIndex(int id) {
    // This lookup doesn't consult the sold list.
    return Database::First<AgentPoolStandard>("SELECT * FROM AgentPoolStandard WHERE ID =?", id);
}

void AgentPoolStandRepository::RemovePlayer(int id) {
    Database::Execute("DELETE FROM AgentPoolStandard WHERE ID = ?", id);
    Ints sold = AgentPreferences::Sold.Get();
    sold.push_back(id);
    // The list was changed as a local copy, so it has to be set again to be kept.
    AgentPreferences::Sold.Set(sold);
}
