/*
 * Lists what each final rank is paid and lets the user claim the reward of their own. SetData
 * finds the user's row and hands each row its reward; the row hides the kinds it doesn't pay. A
 * claim goes through CheckNewDayLeague, and only a successful one changes the row and refreshes
 * the league's screen.
 */
#include "leagues/daily/RewardsLeagueCtrl.h"

#include "base/Texts.h"
#include "campaign/ClaimBox.h"
#include "leagues/daily/CheckNewDayLeague.h"
#include "leagues/daily/LeagueScreen.h"
#include "rewards/shown/ItemRank.h"
#include "ui/lists/LongList.h"

COMPONENT(ItemRewards, Component,
          FIELDS(txtRank, imgMedal, itemExp, itemStandaTicket, itemSLiTicket, itemGoldTicket, claimBox) HANDLERS(ClaimReward))
COMPONENT(RewardsLeagueCtrl, Component, FIELDS(listItem))

void ItemRewards::SetItem(const RewardLeagueItem& item, bool isOwn) {
    rank = item.rank;
    txtRank->SetText(Texts::Format("Place {0}", rank));
    // Ranks after the third set an empty picture instead of skipping the call, so a row that bore
    // a medal before loses it.
    imgMedal->SetPicture(rank <= 3 ? Picture::Load("medals/" + std::to_string(rank)) : Picture());
    const auto show = [](ItemRank& cell, RewardKind kind, int count) {
        cell.object().SetActive(count > 0);
        cell.SetReward(kind, count);
    };
    show(*itemExp, RewardKind::AllExp, item.expTrain);
    show(*itemStandaTicket, RewardKind::Standard, item.standardticket);
    show(*itemSLiTicket, RewardKind::Silver, item.silverticket);
    show(*itemGoldTicket, RewardKind::Gold, item.goldticket);
    Find<Image>()->SetLook(isOwn ? "leagueRewardOwn" : "leagueReward");
    claimBox->object().SetActive(isOwn);
    // The second flag is true once there is nothing to claim, the same state that ClaimReward sets
    // after paying.
    claimBox->Show(true, !CheckNewDayLeague::CanClaim());
}

void ItemRewards::ClaimReward() {
    const std::optional<Reward> paid = CheckNewDayLeague::Claim(rank);
    // Without a payment the box stays as it is and no reward is shown.
    if (!paid) return;
    claimBox->Show(true, true);
    paid->Show();
    // The instance is set when the league's screen is created, so that screen must exist before a
    // claim.
    LeagueScreen::instance->LoadDataResource();
}

void RewardsLeagueCtrl::SetData() {
    // Ranks count from 1 and rows from 0, so rank 4 is row 3. Before the league is decided, -1
    // matches no row and none gets the button.
    const int own = CheckNewDayLeague::IsDecided() ? CheckNewDayLeague::RankOfUser() - 1 : -1;
    listItem->Show<ItemRewards>(CheckNewDayLeague::clubs,
                                [own](ItemRewards& row, int i) { row.SetItem(CheckNewDayLeague::GetRewardLeague(i), i == own); });
    listItem->ScrollTo(own);
}
