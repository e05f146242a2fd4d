#pragma once
#include "data/pools/PoolRows.h"
#include "data/store/BaseRepository.h"

// The players given on the fourth (type 1) and seventh day (type 2) of logging in. Whoever was given leaves the pool.
class PoolDailyRepository : public TableRepository<PoolDaily> {
public:
    static inline Ref<PoolDailyRepository> Instance;
    void init() override { Instance = this; }

    std::vector<PoolDaily> GetListPoolDaiLy();
    std::vector<PoolDaily> GetListPoolDaiLyByType(int type);
    std::optional<PoolDaily> GetPlayerByID(int id);
    void RemovePlayer(int id);
};
