/*
 * Counts down to the scout's return and lets the player cut the wait by an advertisement or a
 * payment. The end of the run stays with ScoutRunLogic: after an advertisement SetDataTimer reads
 * it anew, while a payment or the countdown's own end has ScoutingShopMgr load the page again.
 */
#include "transfer/scouting/ScoutingLive.h"

#include "shell/sound/SoundMaster.h"
#include "shell/widgets/Countdown.h"
#include "shell/widgets/Overlay.h"
#include "shop/ads/AdmobAdsScript.h"
#include "shop/price/IButtonToFinanceImpl.h"
#include "transfer/scouting/ScoutRunLogic.h"
#include "transfer/scouting/ScoutingShopMgr.h"

COMPONENT(ScoutingLive, Component, FIELDS(timeCountRemaining, btnScoutingEndTime, btnSubtrac4h) HANDLERS(DecreaseTimeBy4Hours))

void ScoutingLive::OnCreate() {
    timeCountRemaining->onEnd.Add(*this, [] { ScoutingShopMgr::Instance->LoadData(); });
}

void ScoutingLive::SetDataTimer() {
    timeCountRemaining->Start(ScoutRunLogic::RunEnd());
    btnSubtrac4h->SetActive(ScoutRunLogic::CanShorten());
    btnScoutingEndTime->SetOffer(ScoutRunLogic::FinishOffer(ScoutRunLogic::FinishPrice()),
                                 [](const Purchase&) { ScoutingShopMgr::Instance->LoadData(); });
}

void ScoutingLive::DecreaseTimeBy4Hours() {
    // The button shows what held when the timer was last set, so the click asks again whether the
    // run can still be shortened.
    if (AdmobAdsScript::IsRunning() || !ScoutRunLogic::CanShorten()) return;
    SoundMaster::SoundClick();
    AdmobAdsScript::ShowAdsRewardManager(RewardAdsEnum::Transfer, {.pay = ScoutRunLogic::Minus4h,
                                                                   .owner = this,
                                                                   .show = [this] { SetDataTimer(); },
                                                                   .failed = [] { Overlay::Notice("Ads is not ready!"); }});
}
