/*
 * Reads the coach's experience table by level, with no result for an unknown level;
 * GetAllCampaignQuests returns the rows of all levels.
 */
#include "data/club/ExpManagerRepository.h"

std::optional<ExpCoachManager> ExpManagerRepository::GetExpCoachManagerByLevel(int level) {
    return Database::First<ExpCoachManager>("SELECT * FROM ExpCoachManager WHERE ID =?", level);
}

std::vector<ExpCoachManager> ExpManagerRepository::GetAllCampaignQuests() {
    return Database::Query<ExpCoachManager>("SELECT * FROM ExpCoachManager");
}
