#pragma once
#include "data/competitions/CompetitionRows.h"
#include "data/store/BaseRepository.h"

// A pool of players that no feature draws from.
class PoolExhibitionRepository : public TableRepository<PoolExhibitionUse> {
public:
    static inline Ref<PoolExhibitionRepository> Instance;
    void init() override { Instance = this; }

    std::vector<PoolExhibitionUse> GetListPoolExhibiton();
    std::vector<PoolExhibitionUse> GetListPoolExhibitonByType(int type);
    std::vector<PoolExhibitionUse> GetListPoolExhibitonByTypeandOVR(int type, int OVR);
    std::optional<PoolExhibitionUse> GetPlayerByID(int ID);
    std::optional<PoolExhibitionUse> GetPlayerInDbByIndex(int index) { return GetPlayerByID(index); }
    void DeleteListPlayers(const std::vector<int>& playerIds);
};
