// Which features of the hub are open yet, and what is said of those that aren't.
#pragma once
#include <string>

#include "state/common/EnumManager.h"

struct HubGates {
    enum Gate { SquadList, Transfers, Club, OnlineReward, RankingMode };
    static constexpr int onlineRewardLevel = 6;
    // Of a button that opens a gated feature; throws for any other.
    static Gate Of(EnumManager::EHomeScreenButtonPanel button);
    static bool IsOpen(Gate gate);
    static std::string Notice(Gate gate);
    static std::string RankingCondition();  // what is still missing, in a word or two
};
