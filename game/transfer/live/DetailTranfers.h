// The chosen player of the live list, with his price.
#pragma once
#include "transfer/cards/CardTransferItem.h"

class DetailTranfers : public Component {
public:
    void SetDataBuyedPopup(const PlayersUse& playersUse);
    const PlayersUse& Player() const { return CardItem->GetData(); }

private:
    Ref<CardTransferItem> CardItem;
    Ref<class Text> txtFullName, txtPrice;
    REFLECTED
};
