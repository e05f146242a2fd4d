/*
 * Turns a reward into items that appear one after another. A subscription made at start-up sends
 * each reward raised by Reward::onShow to the shared instance. Both ways in end in Play, which
 * clears what is running and starts ShowAll.
 */
#include "rewards/shown/ClaimRewardAnimCtrl.h"

#include "rewards/shown/ItemCLaimRewardCommon.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/Overlay.h"
#include "state/wallet/Reward.h"

COMPONENT(ClaimRewardAnimCtrl, Component, FIELDS(pbItemReward))

static const Subscription showsRewards =
    Reward::onShow.Add([](const Reward& reward) { ClaimRewardAnimCtrl::Shared()->SetAnimReward(reward); });

Ref<ClaimRewardAnimCtrl> ClaimRewardAnimCtrl::Shared() { return Overlay::Get<ClaimRewardAnimCtrl>("rewards/shown/ClaimReward"); }

void ClaimRewardAnimCtrl::SetAnimReward(const Reward& reward, int pointMission) {
    // With nothing to show, what is still playing goes on undisturbed.
    if (reward.IsEmpty() && pointMission <= 0) return;
    std::vector<int> amounts(RewardKinds::animationSlots);
    amounts.at(RewardKinds::AnimationSlot(RewardKind::StarPoints).value()) = pointMission;
    // Each kind in the reward needs a slot, since value() throws without one. Slots that get no
    // amount stay at 0 and are skipped later.
    for (const auto& [kind, amount] : reward.Amounts()) amounts.at(RewardKinds::AnimationSlot(kind).value()) = amount;
    Play(std::move(amounts), reward.players);
}

void ClaimRewardAnimCtrl::Play(std::vector<int> rewards, std::vector<int> players) {
    // The old routine stops before its items go; otherwise it would keep adding them among the new
    // ones.
    StopRoutines();
    ResetReward();
    Touches::Swallow();  // the second of two taps would press what has taken the claimed one's place
    ShowAll(std::move(rewards), std::move(players));
}

// Each item stays for a second, so two are seen at a time.
Routine ClaimRewardAnimCtrl::ShowAll(std::vector<int> rewards, std::vector<int> players) {
    constexpr double between = 0.55;
    SoundMaster::SoundClick(UiSound::Reward);
    for (const int player : players) {
        pbItemReward.Make<ItemCLaimRewardCommon>(&object())->SetDataIdPlayer(player);
        co_await Seconds{between};
    }
    for (std::size_t type = 0; type < rewards.size(); type++) {
        // A skipped slot costs no time: with amounts only in slots 0 and 4, the second item
        // follows after 0.55 seconds.
        if (rewards[type] <= 0) continue;
        pbItemReward.Make<ItemCLaimRewardCommon>(&object())->SetData(static_cast<int>(type), rewards[type]);
        co_await Seconds{between};
    }
}
