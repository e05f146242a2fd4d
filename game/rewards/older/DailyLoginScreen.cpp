/*
 * Shows fifteen tiles and turns clicks on them into claims. Every load first closes a finished
 * cycle, paying what it left, and only then draws the tiles from the table and the claim marks of
 * the current one. A claim of one day just redraws the tiles, while a claim of all goes through
 * the whole load again.
 */
#include "rewards/older/DailyLoginScreen.h"

#include "base/Numbers.h"
#include "base/Texts.h"
#include "rewards/missions/AnimClaimCoins.h"
#include "rewards/older/DailyItem.h"
#include "rewards/older/FifteenDaysLogic.h"
#include "rewards/shown/PopupInfoXp.h"
#include "rewards/shown/RewardIcon.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/ButtonSwitch.h"
#include "shop/reveal/OpenCardBattlePassScreen.h"

COMPONENT(DailyLoginScreen, BaseScreen)
COMPONENT(DailyPanel, Component, FIELDS(pbDay, days, objTarget, btnClaim, objClaimCoins) HANDLERS(ClaimAll))

static void Reveal(const Reward& reward) {
    // A reward with players opens the card screen; one without uses its own display.
    if (reward.players.empty()) return reward.Show();
    OpenCardBattlePassScreen::Open(reward);
}

void DailyPanel::OnStart() {
    for (int day = 0; day < DailyRewardLogic::days; day++) {
        listDailyItem.push_back(pbDay.Make<DailyItem>(days.Get()));
        listDailyItem.back()->Find<Button>()->onClick.Add(*this, [this, day] { ClickDay(day); });
    }
    LoadData();
}

void DailyPanel::LoadData() {
    // CheckDailyLogin may change the phase and reset the claims, so the tiles have to be drawn
    // after it.
    Reveal(FifteenDaysLogic::CheckDailyLogin());
    ShowDays();
}

void DailyPanel::ShowDays() {
    using namespace FifteenDaysLogic;
    for (int day = 0; day < DailyRewardLogic::days; day++) {
        const DailyRewardLogic::Day gives = Days()[day];
        DailyItem& tile = *listDailyItem.at(day);
        // In phase 1 day 0 is {4, 210} and shows "x210", while day 1 is {6, 1}, a card shown as
        // "Rating 78".
        if (gives.IsCard())
            tile.SetData(day, RewardIcon(RewardKind::Player), Texts::Format("Rating {0}", RatingOf(gives.kind)), true);
        else
            tile.SetData(day, RewardIcon(static_cast<RewardKind>(gives.kind)), "x" + N0(gives.amount), false);
        tile.SetState(IsClaimed(day) ? DailyItem::Taken : IsOpen(day) ? DailyItem::Open : DailyItem::Ahead);
    }
    CheckClaimAll() ? btnClaim->SwitchToYellow() : btnClaim->SwitchToGray();
    btnClaim->GetButton()->SetResponsive(CheckClaimAll());
}

void DailyPanel::ClickDay(int day) {
    const DailyRewardLogic::Day gives = FifteenDaysLogic::Days().at(day);
    const Object& tile = listDailyItem.at(day)->object();
    // Covers days ahead and days already claimed. Only kinds below Forward can be cast to
    // RewardKind, so a card day just clicks.
    if (!FifteenDaysLogic::IsOpen(day)) {
        SoundMaster::SoundClick();
        if (!gives.IsCard()) PopupInfoXp::ShowAt(static_cast<RewardKind>(gives.kind), tile);
        return;
    }
    const Reward reward = FifteenDaysLogic::Claim(day);
    if (reward.coins > 0) objClaimCoins->ShowAnimClaim(tile, *objTarget);
    Reveal(reward);
    ShowDays();
}

void DailyPanel::ClaimAll() {
    if (!FifteenDaysLogic::CheckClaimAll()) return;
    SoundMaster::SoundClick(UiSound::BigReward);
    Reveal(FifteenDaysLogic::ClaimAll());
    LoadData();
}
