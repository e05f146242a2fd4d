#pragma once
#include "data/pools/PoolRows.h"
#include "data/store/BaseRepository.h"

// The players whom the transfer market's agent offers. Whoever was signed leaves the pool.
class AgentPoolStandRepository : public TableRepository<AgentPoolStandard> {
public:
    static inline Ref<AgentPoolStandRepository> instance;
    void init() override { instance = this; }

    std::vector<AgentPoolStandard> GetListPlayerByOVR(int minOVR, int maxOVR);  // both bounds excluded
    std::optional<AgentPoolStandard> GetTeamRoleInDbByIndex(int id);
    void RemovePlayer(int id);
    void AddToTeamRoleTable(const AgentPoolStandard& row) { AddDataToTable(row); }
    void DeleteTeamRoleFromTable(const AgentPoolStandard& row) { Database::Delete(row); }
};
