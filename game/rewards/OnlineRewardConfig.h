// The rewards for staying online.
#pragma once
#include <array>

struct OnlineRewardConfig {
    static constexpr std::array<int, 6> listTimeReward{300, 600, 1200, 1800, 2700, 3600};  // seconds of one day
};
