#pragma once
#include "data/club/BuildingRows.h"
#include "data/store/BaseRepository.h"

// The experience that each level of the coach needs.
class ExpManagerRepository : public TableRepository<ExpCoachManager> {
public:
    static inline Ref<ExpManagerRepository> Instance;
    void init() override { Instance = this; }

    std::optional<ExpCoachManager> GetExpCoachManagerByLevel(int level);
    std::vector<ExpCoachManager> GetAllCampaignQuests();
};
