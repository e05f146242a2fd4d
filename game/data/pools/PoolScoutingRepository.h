#pragma once
#include "data/pools/PoolRows.h"
#include "data/store/BaseRepository.h"

class PoolScoutingRepository : public TableRepository<PoolScouting> {
public:
    static inline Ref<PoolScoutingRepository> Instance;
    void init() override { Instance = this; }

    std::optional<PoolScouting> GetPlayerByID(int id);
    std::vector<int> GetListPoolScouting();
    void RemovePlayer(int id);
};
