/*
 * Sells the transfer pack through a button that carries the pack's offer. After a purchase the
 * result goes to OpenPackCard and the popup is filled again, as it is at each enabling, so cards,
 * count and button follow the stored state.
 */
#include "transfer/pack/TransferPackMgr.h"

#include "data/players/PlayerRepository.h"
#include "shop/price/IButtonToFinanceImpl.h"
#include "transfer/cards/CardTransferItem.h"
#include "transfer/pack/TransferPackLogic.h"
#include "ui/Text.h"

COMPONENT(TransferPackMgr, Component, FIELDS(ltPlayerLiveTransfer, btnBuy, tmpLimitBuyPack, bgBlackLimit))

void TransferPackMgr::OnCreate() {
    btnBuy->SetOffer(TransferPackLogic::PackOffer(), [this](const Purchase& purchase) {
        IButtonToFinanceImpl::OpenPackCard(purchase);
        LoadData();
    });
}

void TransferPackMgr::LoadData() {
    const std::vector<int> players = TransferPackLogic::PlayersLeft();
    for (std::size_t i = 0; i < TransferPackLogic::featured.size(); i++) {
        const int id = TransferPackLogic::featured[i];
        // The cards have to stand in the order of the featured ids; at() throws if there are fewer
        // cards than ids.
        CardTransferItem& card = *ltPlayerLiveTransfer.at(i);
        card.SetData(PlayerRepository::GetPlayerWithID(id).value());
        std::ranges::count(players, id) > 0 ? card.SetDefault() : card.SetDisible();
    }
    const int left = TransferPackLogic::PurchasesLeft();
    tmpLimitBuyPack->SetText(left);
    // PurchasesLeft is never below 0, so either the button or the cover shows.
    btnBuy->object().SetActive(left > 0);
    bgBlackLimit->SetActive(left == 0);
}
