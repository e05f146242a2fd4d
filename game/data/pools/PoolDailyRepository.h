#pragma once
#include "data/pools/PoolRows.h"
#include "data/store/BaseRepository.h"

// The players given on the fourth (type 1) and seventh day (type 2) of logging in. Whoever was given leaves the pool.
class PoolDailyRepository : public TableRepository<PoolDaily> {
public:
    static std::vector<PoolDaily> GetListPoolDaiLy();
    static std::vector<PoolDaily> GetListPoolDaiLyByType(int type);
    static std::optional<PoolDaily> GetPlayerByID(int id);
    static void RemovePlayer(int id);
};
