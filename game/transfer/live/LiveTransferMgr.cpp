/*
 * Runs the page of the live list: rows on one side, the chosen player on the other. Each change of
 * list, tab or balance ends in KeepOneChosen, which brings both sides back together. Purchases
 * start from the player in the detail panel.
 */
#include "transfer/live/LiveTransferMgr.h"

#include "shell/sound/SoundMaster.h"
#include "state/preferences/MarketPreferences.h"
#include "state/session/EventHubs.h"
#include "transfer/MarketLogic.h"
#include "transfer/cards/CardTransfers.h"
#include "transfer/cards/TabPosCtrl.h"
#include "transfer/live/DetailTranfers.h"
#include "transfer/live/LiveTransferLogic.h"
#include "transfer/popups/PopupTransferMarketCtrler.h"

COMPONENT(LiveTransferMgr, Component, FIELDS(tabPosCtrl, objleft) HANDLERS(ClickDetails, ClickBuy))

void LiveTransferMgr::OnCreate() {
    instance = this;
    tabPosCtrl->fill = [](CardTransfers& row) { row.ShowPrice(MarketLogic::GetMarketValue(row.GetData().ID, row.GetData().OVR)); };
    tabPosCtrl->onTab.Add(*this, [this] { KeepOneChosen(); });
    FinanceEventManager::Instance->OnChangeFinance.Add(*this, [this] { KeepOneChosen(); });  // other prices can be paid now
    tabPosCtrl->onTap.Add(*this, [this](const PlayersUse& player) {
        SoundMaster::SoundClick();
        // The row is already marked, as TabPosCtrl chooses it before it raises onTap.
        objleft->SetDataBuyedPopup(player);
    });
}

void LiveTransferMgr::OnStart() {
    if (LiveTransferLogic::IsDue())
        LiveTransferLogic::Reset();
    else if (MarketPreferences::GetResetTransferLive() == 0)
        LiveTransferLogic::Redraw();
    SetCardBranchOnReset();
}

void LiveTransferMgr::ResetLiveTransfer() {
    LiveTransferLogic::Reset();
    SetCardBranchOnReset();
}

void LiveTransferMgr::SetCardBranchOnReset() {
    // An open deal may be about a player who is no longer listed.
    PopupTransferMarketCtrler::Instance->CloseDeal();
    shownUntil = LiveTransferLogic::NextReset();
    tabPosCtrl->ShowFromTheTop(LiveTransferLogic::ForSale());
    KeepOneChosen();
}

// Compares moments only, so a redraw that stores the same next reset goes unnoticed here.
bool LiveTransferMgr::IsStale() const { return shownUntil != LiveTransferLogic::NextReset(); }

void LiveTransferMgr::KeepOneChosen() {
    const std::vector<PlayersUse>& listed = tabPosCtrl->Listed();
    objleft->object().SetActive(!listed.empty());
    if (listed.empty()) return;
    const auto chosen = std::ranges::find(listed, tabPosCtrl->Chosen(), &PlayersUse::ID);
    // After a purchase or a change of tab the chosen one may be missing, and the first row takes
    // his place. Even if he is still there, Select runs, because it refreshes the price colours in
    // the rows and the panel.
    Select(chosen == listed.end() ? listed.front() : *chosen);
}

void LiveTransferMgr::Select(const PlayersUse& player) {
    tabPosCtrl->Choose(player.ID);
    objleft->SetDataBuyedPopup(player);
}

Deal LiveTransferMgr::DealOfChosen() {
    // Copied for the callback: by the time it shows the bought player, KeepOneChosen has put
    // another into the panel.
    const PlayersUse player = objleft->Player();
    return {player, LiveTransferLogic::OfferOf(player), [this, player] {
                tabPosCtrl->Show(LiveTransferLogic::ForSale());
                KeepOneChosen();
                PopupTransferMarketCtrler::Instance->TweeningInBuyedPopup(player);
            }};
}

void LiveTransferMgr::ClickDetails() { PopupTransferMarketCtrler::Instance->ShowPlayerFormation(DealOfChosen()); }
void LiveTransferMgr::ClickBuy() { PopupTransferMarketCtrler::Instance->SHowPopupConfirm(DealOfChosen()); }
