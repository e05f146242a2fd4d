/*
 * Shows the seven slots and claims the one that is open today. The tiles are built once on
 * creation, in the order of numCoins, and each enabling only refreshes their states. A claim
 * refreshes them too, then either runs the coin animation or raises onCompleted and opens the
 * player's card.
 */
#include "rewards/older/DailyRewardPanel.h"

#include "base/Numbers.h"
#include "rewards/missions/AnimClaimCoins.h"
#include "rewards/older/DailyItem.h"
#include "rewards/older/SevenSlotsLogic.h"
#include "rewards/shown/RewardIcon.h"
#include "shell/sound/SoundMaster.h"
#include "shop/reveal/OpenCardScreen.h"

COMPONENT(DailyRewardPanel, Component,
          FIELDS(pbDay, days, target, btnGetDailyReward, anim, onCompleted) HANDLERS(GetDailyReward, Completed))

void DailyRewardPanel::OnCreate() {
    for (const int coins : SevenSlotsLogic::numCoins) {
        const auto tile = pbDay.Make<DailyItem>(days.Get());
        // Zero coins stand for a player, shown as "x1".
        const bool isCard = coins == 0;
        tile->SetData(static_cast<int>(ltDays.size()), RewardIcon(isCard ? RewardKind::Player : RewardKind::Coins),
                      "x" + N0(isCard ? 1 : coins), isCard);
        ltDays.push_back(tile);
    }
}

void DailyRewardPanel::CheckDailyReward() {
    const auto [slot, canClaim] = SevenSlotsLogic::CheckDailyReward();
    btnGetDailyReward->SetResponsive(canClaim);
    // With slot 2 open, tiles 0 and 1 are Taken, 2 is Open and 3 to 6 are Ahead; once it is
    // claimed, 2 is Taken too.
    for (int i = 0; i < std::ssize(ltDays); i++)
        ltDays[i]->SetState(i > slot ? DailyItem::Ahead : i == slot && canClaim ? DailyItem::Open : DailyItem::Taken);
}

void DailyRewardPanel::GetDailyReward() {
    // The reward doesn't tell its slot, which the animation needs to find its tile.
    const int slot = SevenSlotsLogic::CheckDailyReward().slot;
    const auto reward = SevenSlotsLogic::Claim();
    if (!reward) return;
    SoundMaster::SoundClick(UiSound::Reward);
    CheckDailyReward();
    if (reward->players.empty()) return anim->ShowAnimClaim(ltDays.at(slot)->object(), *target);
    Completed();
    OpenCardScreen::Open(reward->players.front());
}

void DailyRewardPanel::Completed() { onCompleted.Raise(); }
