/*
 * Works out each tier's state from the seconds played and the claim marks, and pays a claimable
 * one on request. List and Claim both rely on StateOf, and the dot registered at the end relies on
 * the list through HasReward.
 */
#include "rewards/online/OnlineRewardLogic.h"

#include "rewards/online/OnlineRewardConfig.h"
#include "state/preferences/RewardPreferences.h"
#include "state/session/Dots.h"
#include "state/session/HubGates.h"
#include "storage/Storage.h"

using Config = OnlineRewardConfig;

static RewardOnline::State StateOf(int tier) {
    if (RewardPreferences::GetOnlineRewardClaim().at(tier) == 1) return RewardOnline::Claimed;
    return RewardPreferences::GetTimeOnlineReward() < Config::tiers.at(tier).seconds ? RewardOnline::Locked : RewardOnline::Claimable;
}

std::vector<RewardOnline> OnlineRewardLogic::List() {
    std::vector<RewardOnline> list;
    for (int tier = 0; tier < std::ssize(Config::tiers); tier++) list.push_back({tier, StateOf(tier)});
    // At 700 seconds with tier 0 claimed, the order is 1, then 2 to 5 locked, then 0. Equal states
    // keep the order of the tiers.
    std::ranges::stable_sort(list, {}, &RewardOnline::state);
    return list;
}

// Claimable sorts first, so the front tells enough; the list is never empty, as it has a row for
// each tier.
bool OnlineRewardLogic::HasReward() { return List().front().state == RewardOnline::Claimable; }

std::optional<Reward> OnlineRewardLogic::Claim(int tier) {
    if (StateOf(tier) != RewardOnline::Claimable) return std::nullopt;
    Reward reward;
    for (const auto& [kind, amount] : Config::tiers[tier].rewards) reward += Reward::Of(kind, amount);
    Transaction transaction;
    Ints claimed = RewardPreferences::GetOnlineRewardClaim();
    // The mark is written in the same transaction as the payment, so that one isn't kept without
    // the other.
    claimed[tier] = 1;
    RewardPreferences::SetOnlineRewardClaim(claimed);
    reward.Pay();
    transaction.Commit();
    return reward;
}

// The constant exists so that the dot is registered during static initialisation.
static const bool hasOnlineDot =
    Dots::Add("OnlineRewardScreen", [] { return HubGates::IsOpen(HubGates::OnlineReward) && OnlineRewardLogic::HasReward(); });
