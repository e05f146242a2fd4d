// The two popups of the event shop: a free pack's contents, and the exchange of anything that has a price.
#pragma once
#include "events/timeline/shop/EventShop.h"
#include "ui/Text.h"

class ButtonSwitch;
class ExchangePanel;
class PlayerCardSquadlistScript;
class RewardCells;

class PopupShopEventNew : public Component {
public:
    void Open(const EventShop::Item& offered);
    void OnClickConfirmButton();
    void OnClickButtonPurchase();
    void CLickButtonAds();

private:
    void OpenPack();
    void OpenExchange();
    void ShowOutcome(const Purchase& purchase);

    Ref<Object> popupPurchaseEvent, btnClaim, objPlayer;
    Ref<ButtonSwitch> btnAds;
    Ref<ExchangePanel> popupExchangeEventNew;
    Ref<Text> txtPack, txtExchange;
    Ref<RewardCells> contents;
    Ref<PlayerCardSquadlistScript> card;
    const EventShop::Item* item = nullptr;
    REFLECTED
};
