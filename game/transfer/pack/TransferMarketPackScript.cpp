/*
 * Fills the list with one card for each player of the pack whenever the component is enabled, and
 * covers those who are no longer left. A tap on a card opens that player's details without a
 * price.
 */
#include "transfer/pack/TransferMarketPackScript.h"

#include "state/preferences/MarketPreferences.h"
#include "transfer/MarketLogic.h"
#include "transfer/cards/CardTransferItem.h"
#include "transfer/pack/TransferPackLogic.h"
#include "transfer/popups/PopupTransferMarketCtrler.h"
#include "ui/lists/LongList.h"

COMPONENT(TransferMarketPackScript, Component, FIELDS(ltCardPack) HANDLERS(ClickCard))

void TransferMarketPackScript::SetDataCardPack() {
    const std::vector<PlayersUse> pack = MarketLogic::BestFirst(MarketPreferences::GetPlayerPackTransferOriginal());
    // The lambda holds its own copies of both lists, as the locals end with this call; who is left
    // is read once, not for each card.
    ltCardPack->Show<CardTransferItem>(std::ssize(pack), [pack, left = TransferPackLogic::PlayersLeft()](CardTransferItem& card, int i) {
        card.SetData(pack.at(i));
        std::ranges::count(left, pack[i].ID) > 0 ? card.SetDefault() : card.SetDisible();
    });
}

void TransferMarketPackScript::ClickCard(Ref<Object> card) {
    PopupTransferMarketCtrler::Instance->ShowPlayerFormation2(card->FindBelow<CardTransferItem>()->GetData());
}
