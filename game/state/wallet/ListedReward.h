// The kinds of reward as the shipped lists number them: the days of the login calendar, and the tracks of the star pass.
#pragma once
#include <array>

#include "state/wallet/RewardKinds.h"

enum class ListedReward : int {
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
    Gold,  // gems
    Player
};

// Raises std::out_of_range for None, and for a number that is no kind.
inline RewardKind KindOfListed(ListedReward listed) {
    using enum RewardKind;
    constexpr std::array kinds{Coins, GK, FW, MF, DF, Standard, Silver, Gold, Platinum, RandomCoins, RandomExp, Gems, Player};
    return kinds.at(static_cast<std::size_t>(listed) - 1);
}
