/*
 * Looks up the reward for a level; an unknown level gives no result.
 */
#include "data/club/RewardLevelPlayerRepository.h"

std::optional<RewardLevelPlayer> RewardLevelPlayerRepository::GetRewardInDbByIndex(int index) {
    return Database::First<RewardLevelPlayer>("SELECT * FROM RewardLevelPlayer WHERE LEVEL =?", index);
}
