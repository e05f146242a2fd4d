/*
 * Lets the user replace the live list for an advertisement or for a price. Both clicks are refused
 * while the waiting object is shown or an advertisement runs. A successful redraw from either way
 * ends in ShowRedrawn, which updates the page, then the labels, then starts the wait. The labels
 * are read afresh from AdQuotas and LiveTransferLogic.
 */
#include "transfer/live/RedrawPanel.h"

#include "base/Texts.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/Overlay.h"
#include "shop/ads/AdmobAdsScript.h"
#include "state/clock/ClockEvents.h"
#include "state/wallet/AdQuotas.h"
#include "transfer/live/LiveTransferLogic.h"
#include "transfer/live/LiveTransferMgr.h"
#include "ui/Text.h"

COMPONENT(RedrawPanel, Component,
          FIELDS(quantityAdsRemainText, quantityTurnResetText, resetByAdsText, costResetText, hideAdsResetObject, hideGoldResetObject,
                 waiting) HANDLERS(OnClickResetByAdsButton, OnClickResetByGoldButton))

static void OnNotRemainTurnReset() { Overlay::Notice("Transfers List refreshes are used up!"); }

void RedrawPanel::OnCreate() {
    // Without this a panel left open over midnight would go on showing the old day's counts.
    ClockEvents::OnNewDay.Add(*this, [this] { SetQuantityAdsText(); });
}

void RedrawPanel::SetQuantityAdsText() {
    const QuantityDailyAds left = AdQuotas::Today();
    quantityAdsRemainText->SetText(AdQuotas::LeftToday());
    quantityTurnResetText->SetText(Texts::Format("{0}({1}/3)", Texts::Find("Refresh List"), LiveTransferLogic::RedrawsLeft()));
    resetByAdsText->SetText(std::to_string(left.Transfer) + "/1");
    costResetText->SetText(LiveTransferLogic::RedrawOffer().price.amount);
    // Both hide objects work in reverse: they are switched on when their way is closed.
    hideAdsResetObject->SetActive(!LiveTransferLogic::AllowsAdvertisement());
    hideGoldResetObject->SetActive(LiveTransferLogic::RedrawsLeft() == 0);
}

void RedrawPanel::OnClickResetByAdsButton() {
    if (waiting->IsActive() || AdmobAdsScript::IsRunning()) return;
    SoundMaster::SoundClick(UiSound::Back);
    // The quota is asked before the redraws, so a user who is out of both reads about the
    // advertisements.
    if (!AdQuotas::Allow(&QuantityDailyAds::Transfer)) return Overlay::Notice("There is no ads remain");
    if (LiveTransferLogic::RedrawsLeft() == 0) return OnNotRemainTurnReset();
    // Carries the result from pay to show, which run after this method has returned. It starts as
    // false, and pay holds only the flag, not the panel.
    const auto isRedrawn = std::make_shared<bool>();
    AdmobAdsScript::ShowAdsRewardManager(RewardAdsEnum::Transfer,
                                         {.pay = [isRedrawn] { *isRedrawn = LiveTransferLogic::ResetForAdvertisement(); },
                                          .owner = this,
                                          .show = [this, isRedrawn] { *isRedrawn ? ShowRedrawn() : OnNotRemainTurnReset(); },
                                          .failed = [] { Overlay::Notice("Ads is not ready!"); }});
}

void RedrawPanel::OnClickResetByGoldButton() {
    if (waiting->IsActive() || AdmobAdsScript::IsRunning()) return;
    SoundMaster::SoundClick(UiSound::Back);
    const Purchase purchase = Buy(LiveTransferLogic::RedrawOffer());
    if (purchase) return ShowRedrawn();
    purchase.refusal == Purchase::Refusal::SoldOut ? OnNotRemainTurnReset() : Overlay::Notice(purchase.Notice());
}

void RedrawPanel::ShowRedrawn() {
    LiveTransferMgr::instance->SetCardBranchOnReset();
    SetQuantityAdsText();
    // An advertisement can end after the panel has closed. Starting the routine then would switch
    // waiting on again after OnDisable had switched it off.
    if (IsActive()) OnWaitingScout();
}

Routine RedrawPanel::OnWaitingScout() {
    waiting->SetActive(true);
    co_await Seconds{1.15};
    waiting->SetActive(false);
    co_await Seconds{0.5};
    Overlay::Notice("Transfers List reset completed!");
}
