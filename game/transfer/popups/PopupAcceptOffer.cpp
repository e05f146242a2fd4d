/*
 * Shows a player's card with a question and holds the answer to be run on a yes.
 */
#include "transfer/popups/PopupAcceptOffer.h"

#include "base/Numbers.h"
#include "transfer/cards/CardTransferItem.h"
#include "ui/Text.h"

COMPONENT(PopupAcceptOffer, Component, FIELDS(cardTransferItem) OPTIONAL(txtPrice) HANDLERS(ClickOke))

void PopupAcceptOffer::SetDataBuyedPopup(const PlayersUse& playersUse) { cardTransferItem->SetData(playersUse); }

void PopupAcceptOffer::SetDataBuyedPopupForNegotiate(const PlayersUse& playersUse, int coins, std::function<void()> answer) {
    cardTransferItem->SetData2(playersUse);
    if (txtPrice) txtPrice->SetText(N0(coins));
    onOke = std::move(answer);
}

void PopupAcceptOffer::ClickOke() {
    object().SetActive(false);
    // The answer is taken out of onOke before it runs, so a second click finds nothing, and an
    // answer that fills this popup again keeps its new one.
    if (const auto answer = std::exchange(onOke, {})) answer();
}
