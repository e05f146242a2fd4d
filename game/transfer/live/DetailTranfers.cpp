/*
 * Shows a player with his market price, coloured by whether it can be paid at that moment, so it
 * has to be filled again when the balance changes.
 */
#include "transfer/live/DetailTranfers.h"

#include "base/Numbers.h"
#include "state/wallet/Purchase.h"
#include "transfer/MarketLogic.h"
#include "ui/Text.h"
#include "ui/layout/Theme.h"

COMPONENT(DetailTranfers, Component, FIELDS(CardItem, txtFullName, txtPrice))

void DetailTranfers::SetDataBuyedPopup(const PlayersUse& playersUse) {
    CardItem->SetData(playersUse);
    txtFullName->SetText(playersUse.NAME);
    const Price price = Price::Coins(MarketLogic::GetMarketValue(playersUse.ID, playersUse.OVR));
    txtPrice->SetText(N0(price.amount));
    txtPrice->SetColor(Theme::ReadColor(price.CanBePaid() ? "ink" : "#C93628"));
}
