/*
 * Shows a camp's page, offers the quick earn and tells what was paid. The page and the quick earn
 * leave the payment to Camp and QuickEarn, then pass the paid amount through UpgradeBuilding to
 * PopupRewardEarn. An amount of 0 means that nothing was paid, and then no reward popup opens.
 */
#include "buildings/camps/CampPopups.h"

#include "base/Numbers.h"
#include "base/Texts.h"
#include "buildings/UpgradeBuilding.h"
#include "buildings/camps/Camp.h"
#include "rewards/shown/RewardIcon.h"
#include "shell/frames/PriceTag.h"
#include "storage/SaveChanges.h"
#include "ui/Button.h"

COMPONENT(PopupBuildingCamp, PopupBuildingInfor,
          FIELDS(btnCollect, btnQuick, imgReward, txtNumberCash) HANDLERS(CollectReward, ClickQuickEarn))
COMPONENT(PopupBuildingQuickEarn, Component,
          FIELDS(txtnumberReward, txtnumberAds, txtnumberQuick, btnFreeAds, btnQuickNormal) HANDLERS(ClickBtnQuickNormal, ClickBtnQuickAds))
COMPONENT(PopupRewardEarn, Component, FIELDS(txtnumberReward, imgReward) HANDLERS(CLickCLose))

void PopupBuildingCamp::SetCamp(const Camp& shown) {
    // Must come before SetButton and both handlers, which use the pointer unchecked.
    camp = &shown;
    SetBuildingInfo(camp->id);
    imgReward->SetPicture(RewardIcon(camp->kind));
    const bool earnsCoins = camp->kind == RewardKind::Coins;
    // The quick earn pays coins, so only a camp that earns coins offers it.
    btnQuick->object().SetActive(earnsCoins);
    SetButton();
}

void PopupBuildingCamp::SetButton() {
    const int numberReward = camp->Amount();
    txtNumberCash->SetText("x" + N0(numberReward));
    btnCollect->SetLook(numberReward > 0 ? "yellow" : "gray");
    // One way with uses left is enough here; whether the energy suffices is asked only in the
    // quick earn popup.
    btnQuick->SetResponsive(QuickEarn::UsesLeft(QuickEarn::ForEnergy) > 0 || QuickEarn::UsesLeft(QuickEarn::Free) > 0);
}

void PopupBuildingCamp::CollectReward() {
    const int amount = camp->Claim(true);
    if (amount == 0) return UpgradeBuilding::Instance->ShowDonCollectReward();
    UpgradeBuilding::Instance->ShowPopupRewardEarn(camp->kind, amount);
}

void PopupBuildingCamp::ClickQuickEarn() { UpgradeBuilding::Instance->ShowPopupQuickEarn(); }

void PopupBuildingQuickEarn::SetReward() {
    txtnumberReward->SetText(N0(QuickEarn::Amount()));
    txtnumberAds->SetText(Texts::Format("Left today: {0}", QuickEarn::UsesLeft(QuickEarn::Free)));
    txtnumberQuick->SetText(Texts::Format("Left today: {0}", QuickEarn::UsesLeft(QuickEarn::ForEnergy)));
    btnFreeAds->SetResponsive(QuickEarn::CanBeTaken(QuickEarn::Free));
    btnQuickNormal->SetResponsive(QuickEarn::CanBeTaken(QuickEarn::ForEnergy));
    btnQuickNormal->Find<PriceTag>()->SetPrice(QuickEarn::energy);
}

void PopupBuildingQuickEarn::OnUpdate() {
    // Energy can come back while the popup is open, so the buttons are set anew after a change of
    // the save.
    if (SaveChanges::HaveComeSince(ofChange)) SetReward();
}

void PopupBuildingQuickEarn::Take(bool isFree) {
    const int coins = QuickEarn::Take(isFree ? QuickEarn::Free : QuickEarn::ForEnergy);
    // A refusal only brings the counts and buttons up to date.
    if (coins == 0) return SetReward();
    UpgradeBuilding::Instance->ShowPopupRewardEarn(RewardKind::Coins, coins);
}

void PopupRewardEarn::SetReward(RewardKind type, int numberreward) {
    reward = Reward::Of(type, numberreward);
    txtnumberReward->SetText(N0(numberreward));
    imgReward->SetPicture(RewardIcon(type));
}

void PopupRewardEarn::CLickCLose() {
    // The popups are closed first, so the reward is shown after this one has gone.
    UpgradeBuilding::Instance->DeActivePopup();
    reward.Show();
}
