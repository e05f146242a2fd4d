#pragma once
#include "state/wallet/ListedReward.h"
#include "storage/Record.h"

using TypeRewardStarPass = ListedReward;

struct LevelRewardStarPassModel {
    int TypeReward = 0;  // a TypeRewardStarPass
    int Quantity = 0;    // for a player his id
    RECORD(LevelRewardStarPassModel, TypeReward, Quantity)
};

// One track of a season: an entry for each pass level, from level 0.
struct RewardStarPassTypePack {
    std::vector<LevelRewardStarPassModel> ListLevelReward;
    RECORD(RewardStarPassTypePack, ListLevelReward)
};
