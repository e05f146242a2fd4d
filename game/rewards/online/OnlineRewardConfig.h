// The rewards for staying online. All three lists go by the tier.
#pragma once
#include <array>

#include "state/wallet/RewardKinds.h"

struct OnlineRewardConfig {
    using enum RewardKind;
    static constexpr int tiers = 6;
    static constexpr std::array<int, tiers> listTimeReward{300, 600, 1200, 1800, 2700, 3600};  // seconds of one day
    static constexpr std::array<std::array<RewardKind, 3>, tiers> listTypeReward{{{Coins, GK, Energy},
                                                                                  {Coins, DF, Energy},
                                                                                  {Coins, MF, Energy},
                                                                                  {Coins, FW, Energy},
                                                                                  {Coins, AllExp, Standard},
                                                                                  {Coins, AllExp, Silver}}};
    static constexpr std::array<std::array<int, 3>, tiers> listNumberReward{
        {{500, 10, 5}, {1000, 20, 10}, {1500, 30, 15}, {2000, 40, 20}, {3000, 50, 1}, {5000, 50, 1}}};
};
