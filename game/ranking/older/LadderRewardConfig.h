// What a place on the older ladder earns at the end of a month.
#pragma once
#include <algorithm>
#include <array>
#include <climits>

#include "state/wallet/Reward.h"

// One band of places: it begins after the previous row's `lastPlace` and ends with its own.
struct RewardRank {
    const char* rank;  // as it is shown
    int lastPlace;
    int coin, gem;
    int exp;     // for each of the four lines
    // With 0 the row gives no card.
    int id = 0;  // of a player's card
};

struct LadderRewardConfig {
    // Must stay sorted by `lastPlace`, as Of searches it by halves. The INT_MAX in the last row
    // makes sure that each place finds a row.
    static constexpr std::array<RewardRank, 14> rewardList{{{"1", 1, 5000, 500, 5000, 7052},
                                                            {"2", 2, 3000, 300, 3000, 7056},
                                                            {"3", 3, 2500, 200, 2500, 7412},
                                                            {"4", 4, 2000, 150, 2000},
                                                            {"5", 5, 2000, 150, 2000},
                                                            {"6", 6, 1500, 100, 1500},
                                                            {"7", 7, 1500, 100, 1500},
                                                            {"8", 8, 1000, 50, 1000},
                                                            {"9", 9, 1000, 50, 1000},
                                                            {"10", 10, 1000, 50, 1000},
                                                            {"11-100", 100, 800, 30, 500},
                                                            {"100-500", 500, 200, 20, 500},
                                                            {"500-1000", 1000, 100, 10, 500},
                                                            {"1000+", INT_MAX, 100, 5, 500}}};

    static Reward Of(int place) {  // from 1
        // Finds the first row whose `lastPlace` isn't below the place. Place 250 passes the row
        // ending at 100 and stops at the one ending at 500: 200 coins, 20 gems and 500 for each of
        // the four lines. A place below 1 would get the first row, so the caller has to rule it
        // out.
        const RewardRank& row = *std::ranges::lower_bound(rewardList, place, {}, &RewardRank::lastPlace);
        Reward reward{.coins = row.coin, .gems = row.gem, .gk = row.exp, .df = row.exp, .mf = row.exp, .fw = row.exp};
        if (row.id != 0) reward.players = {row.id};
        return reward;
    }
};
