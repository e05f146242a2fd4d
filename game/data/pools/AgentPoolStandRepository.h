#pragma once
#include "data/pools/PoolRows.h"
#include "data/store/BaseRepository.h"

// The players whom the transfer market's agent offers. Whoever was signed leaves the pool.
class AgentPoolStandRepository : public TableRepository<AgentPoolStandard> {
public:
    static std::vector<AgentPoolStandard> GetListPlayerByOVR(int minOVR, int maxOVR);  // both bounds excluded
    static std::optional<AgentPoolStandard> GetTeamRoleInDbByIndex(int id);
    static void RemovePlayer(int id);
    static void AddToTeamRoleTable(const AgentPoolStandard& row) { AddDataToTable(row); }
    static void DeleteTeamRoleFromTable(const AgentPoolStandard& row) { Database::Delete(row); }
};
