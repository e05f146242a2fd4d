#include "transfer/live/DetailTranfers.h"

#include "base/Numbers.h"
#include "transfer/MarketLogic.h"
#include "ui/Text.h"

COMPONENT(DetailTranfers, Component, FIELDS(CardItem, txtFullName, txtPrice))

void DetailTranfers::SetDataBuyedPopup(const PlayersUse& playersUse) {
    CardItem->SetData(playersUse);
    txtFullName->SetText(playersUse.NAME);
    txtPrice->SetText(N0(MarketLogic::GetMarketValue(playersUse.ID, playersUse.OVR)));
}
