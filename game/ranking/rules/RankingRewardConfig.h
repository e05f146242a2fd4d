// What a place is worth at the end of a day and of a season.
#pragma once
#include "state/wallet/Reward.h"

struct RankingRewardConfig {
    enum Type { DailyReward, SeasonReward };
    struct RewardData {
        int Start = 0, End = 0;  // places, both included
        Reward reward;
    };
    // A number that is no arena counts as the highest.
    static std::vector<RewardData> GetListReward(Type type, int arena);
    static Reward Of(Type type, int arena, int place);  // empty for a place that no row holds
};
