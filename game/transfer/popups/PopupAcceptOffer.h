// A question about one player, with his card: buy him, sell him, turn the offer down?
#pragma once
#include "scene/Component.h"

struct PlayersUse;

class PopupAcceptOffer : public Component {
public:
    void SetDataBuyedPopup(const PlayersUse& playersUse);
    // One of the squad and what is offered for him. `answer` runs once, when the popup has closed with its yes.
    void SetDataBuyedPopupForNegotiate(const PlayersUse& playersUse, int coins, std::function<void()> answer);
    void ClickOke();

private:
    Ref<class CardTransferItem> cardTransferItem;
    Ref<class Text> txtPrice;
    std::function<void()> onOke;
    REFLECTED
};
