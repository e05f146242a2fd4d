/*
 * Declares lookup, listing and removal for the scouting pool, reached through a shared Instance
 * that init sets.
 */
#pragma once
#include "data/BaseRepository.h"
#include "data/PoolRows.h"

class PoolScoutingRepository : public TableRepository<PoolScouting> {
public:
    static inline Ref<PoolScoutingRepository> Instance;
    void init() override { Instance = this; }

    std::optional<PoolScouting> GetPlayerByID(int id);
    std::vector<int> GetListPoolScouting();
    void RemovePlayer(int id);
};
