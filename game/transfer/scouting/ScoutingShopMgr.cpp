/*
 * Brings the scouting page in line with the stored state. Opening the page, sending the scout out
 * and letting the finds go all end in LoadData, which has ScoutRunLogic catch up before it reads
 * the state and shows the parts that belong to it. Finds are sold through DealOf, whose deal
 * serves the button in the row and the popup alike.
 */
#include "transfer/scouting/ScoutingShopMgr.h"

#include "motion/Tween.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/Overlay.h"
#include "shop/price/IButtonToFinanceImpl.h"
#include "transfer/cards/CardTransfers.h"
#include "transfer/cards/TabPosCtrl.h"
#include "transfer/popups/PopupTransferMarketCtrler.h"
#include "transfer/scouting/ScoutRunLogic.h"
#include "transfer/scouting/TransferScoutCtrl.h"
#include "ui/Touch.h"

COMPONENT(ScoutingShopMgr, Component,
          FIELDS(transferScoutCtrl, tabPosCtrl, shopScouting, openScouting, loading, objNotScouting, objScouting)
              HANDLERS(LoadData, CLickToScout, ClickToReset, OnTooFewCoins))

using enum ScoutRunLogic::State;

void ScoutingShopMgr::OnCreate() {
    tabPosCtrl->fill = [this](CardTransfers& row) {
        const Deal deal = DealOf(row.GetData());
        row.ShowBuyButton().SetOffer(deal.offer, [bought = deal.bought](const Purchase&) { bought(); });
    };
    tabPosCtrl->onTap.Add(*this,
                          [this](const PlayersUse& player) { PopupTransferMarketCtrler::Instance->ShowPlayerFormation(DealOf(player)); });
}

void ScoutingShopMgr::LoadData() {
    ScoutRunLogic::CatchUp();
    const ScoutRunLogic::State state = ScoutRunLogic::GetState();
    // True if the last load showed Souting and this one doesn't. On the very first load shown is
    // empty, which equals no state, so finds that were there before aren't announced as new.
    const bool isBack = std::exchange(shown, state) == Souting && state != Souting;
    StopRoutines();
    loading->SetActive(false);
    openScouting->SetActive(false);
    for (const auto& part : objScouting) part->SetActive(false);  // shown anew, they read their times anew
    for (const auto& part : objScouting) part->SetActive(state == Souting);
    for (const auto& part : objNotScouting) part->SetActive(state == Shop);
    shopScouting->SetActive(state != OpenCard);

    if (state == Souting) return transferScoutCtrl->SetCondition();
    // Finds just brought back appear after two seconds of loading, others at once.
    if (state == OpenCard) return isBack ? void(WaitTimeLoading()) : SetDataPlayerCardScouting();
    transferScoutCtrl->ResetClick();
    // Nothing is for sale in this state, so a deal still open in the popup has to go.
    PopupTransferMarketCtrler::Instance->CloseDeal();
    if (isBack) Overlay::Notice("The scout has found nobody this time.");
}

Routine ScoutingShopMgr::WaitTimeLoading() {
    loading->SetActive(true);
    co_await Seconds{2};
    loading->SetActive(false);
    SetDataPlayerCardScouting();
}

void ScoutingShopMgr::SetDataPlayerCardScouting() {
    openScouting->SetActive(true);
    tabPosCtrl->ShowFromTheTop(ScoutRunLogic::Finds());
    Tween::Fade(openScouting, 1, 0.5).From(0);
}

Deal ScoutingShopMgr::DealOf(const PlayersUse& player) {
    return {player, ScoutRunLogic::OfferOf(player), [this, player] {
                // While finds are still on offer the list alone is filled anew; LoadData would
                // fade it in again from the top.
                ScoutRunLogic::GetState() == OpenCard ? tabPosCtrl->Show(ScoutRunLogic::Finds()) : LoadData();
                PopupTransferMarketCtrler::Instance->TweeningInBuyedPopup(player);
            }};
}

void ScoutingShopMgr::OnTooFewCoins() {
    PopupTransferMarketCtrler::Instance->TweeningIn();
    SoundMaster::SoundClick(UiSound::BigReward);
}

void ScoutingShopMgr::CLickToScout() {
    SoundMaster::SoundClick();
    if (Overlay::LacksDate() || !ScoutRunLogic::Start(transferScoutCtrl->Conditions())) return;
    Touches::Swallow();  // another button comes under the finger
    LoadData();
}

void ScoutingShopMgr::ClickToReset() {
    // The offer may have run out since the button was drawn; then nothing is reset and the page
    // just catches up.
    if (ScoutRunLogic::GetState() == OpenCard) ScoutRunLogic::Reset();
    LoadData();
}
