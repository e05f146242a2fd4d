#include "data/pools/AgentPoolStandRepository.h"

#include "data/store/SqlQueryUtils.h"

std::vector<AgentPoolStandard> AgentPoolStandRepository::GetListPlayerByOVR(int minOVR, int maxOVR) {
    return Database::Query<AgentPoolStandard>(SqlQueryUtils::GetAllPlayerAgentStandardByOVR(minOVR, maxOVR));
}

std::optional<AgentPoolStandard> AgentPoolStandRepository::GetTeamRoleInDbByIndex(int id) {
    return Database::First<AgentPoolStandard>("SELECT * FROM AgentPoolStandard WHERE ID =?", id);
}

void AgentPoolStandRepository::RemovePlayer(int id) { Database::Execute("DELETE FROM AgentPoolStandard WHERE ID = ?", id); }
