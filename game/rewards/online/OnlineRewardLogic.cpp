#include "rewards/online/OnlineRewardLogic.h"

#include "rewards/online/OnlineRewardConfig.h"
#include "state/preferences/RewardPreferences.h"
#include "storage/Storage.h"

using Config = OnlineRewardConfig;

static RewardOnline::State StateOf(int tier) {
    if (RewardPreferences::GetOnlineRewardClaim().at(tier) == 1) return RewardOnline::Claimed;
    return RewardPreferences::GetTimeOnlineReward() < Config::listTimeReward.at(tier) ? RewardOnline::Locked : RewardOnline::Claimable;
}

std::vector<RewardOnline> OnlineRewardLogic::List() {
    std::vector<RewardOnline> list;
    for (int tier = 0; tier < Config::tiers; tier++) list.push_back({tier, StateOf(tier)});
    std::ranges::stable_sort(list, {}, &RewardOnline::state);
    return list;
}

bool OnlineRewardLogic::HasReward() { return List().front().state == RewardOnline::Claimable; }

std::optional<Reward> OnlineRewardLogic::Claim(int tier) {
    if (StateOf(tier) != RewardOnline::Claimable) return std::nullopt;
    Reward reward;
    for (std::size_t i = 0; i < Config::listTypeReward[tier].size(); i++)
        reward += Reward::Of(Config::listTypeReward[tier][i], Config::listNumberReward[tier][i]);
    Transaction transaction;
    Ints claimed = RewardPreferences::GetOnlineRewardClaim();
    claimed[tier] = 1;
    RewardPreferences::SetOnlineRewardClaim(claimed);
    reward.Pay();
    transaction.Commit();
    return reward;
}
