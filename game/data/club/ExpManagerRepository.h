#pragma once
#include "data/club/BuildingRows.h"
#include "data/store/BaseRepository.h"

// The experience that each level of the coach needs.
class ExpManagerRepository : public TableRepository<ExpCoachManager> {
public:
    static std::optional<ExpCoachManager> GetExpCoachManagerByLevel(int level);
    static std::vector<ExpCoachManager> GetAllCampaignQuests();
};
