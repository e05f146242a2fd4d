#pragma once
#include "data/players/PlayerRows.h"
#include "data/store/BaseRepository.h"

// What the user gets for reaching each level.
class RewardLevelPlayerRepository : public TableRepository<RewardLevelPlayer> {
public:
    static std::optional<RewardLevelPlayer> GetRewardInDbByIndex(int index);
};
