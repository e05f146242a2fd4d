#pragma once
#include "storage/Record.h"

enum class TypeRewardStarPass {
    None,
    Cash,
    EXP_GK,
    EXP_FW,
    EXP_MF,
    EXP_DF,
    Standard_Contact,
    Silver_Contact,
    Gold_Contact,
    Platinum_Contact,
    Cash_Random,
    All_EXP_Random,
    Gold,
    Player
};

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
