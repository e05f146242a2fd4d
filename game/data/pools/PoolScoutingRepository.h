/*
 * Declares access to the scouting pool, where the list holds only IDs and GetPlayerByID supplies
 * the row.
 */
#pragma once
#include "data/pools/PoolRows.h"
#include "data/store/BaseRepository.h"

class PoolScoutingRepository : public TableRepository<PoolScouting> {
public:
    static std::optional<PoolScouting> GetPlayerByID(int id);
    static std::vector<int> GetListPoolScouting();
    static void RemovePlayer(int id);
};
