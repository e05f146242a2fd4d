// Which rewards for the time played today can be had. The game's clock counts the seconds, and the hub begins each day anew.
#pragma once
#include "state/wallet/Reward.h"

struct RewardOnline {
    enum State { Claimable, Locked, Claimed };  // in the order of the list
    int tier = 0;
    State state = Locked;
};

namespace OnlineRewardLogic {
std::vector<RewardOnline> List();
bool HasReward();
std::optional<Reward> Claim(int tier);  // what was paid; none unless it was claimable
}  // namespace OnlineRewardLogic
