// The rewards for staying online.
#pragma once
#include <array>

#include "state/wallet/RewardKinds.h"

// Lists the online tiers, each with the seconds it needs and its three rewards. The logic and the
// screen know a tier by its index here, which also places its claim mark, so the order has to
// stay.
struct OnlineRewardConfig {
    struct Tier {
        int seconds;  // of one day
        std::array<std::pair<RewardKind, int>, 3> rewards;
    };
    using enum RewardKind;
    static constexpr std::array<Tier, 6> tiers{{{300, {{{Coins, 500}, {GK, 10}, {Energy, 5}}}},
                                                {600, {{{Coins, 1000}, {DF, 20}, {Energy, 10}}}},
                                                {1200, {{{Coins, 1500}, {MF, 30}, {Energy, 15}}}},
                                                {1800, {{{Coins, 2000}, {FW, 40}, {Energy, 20}}}},
                                                {2700, {{{Coins, 3000}, {AllExp, 50}, {Standard, 1}}}},
                                                {3600, {{{Coins, 5000}, {AllExp, 50}, {Silver, 1}}}}}};

    // True only on the exact second: 600 begins a tier, 601 doesn't.
    static bool BeginsAt(int seconds) { return std::ranges::count(tiers, seconds, &Tier::seconds) > 0; }
};
