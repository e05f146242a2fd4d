#pragma once
#include "events/timeline/shop/EventShop.h"
#include "ui/Image.h"
#include "ui/Text.h"

class PlayerCardSquadlistScript;
class PriceTag;

// One offer of the event shop.
class EventOfferCard : public Component {
public:
    void Show(const EventShop::Item& offered);
    void SetLimitAndSoldOut();  // one that is sold out goes to the end of its row
    void ClickOffer();

private:
    Ref<Text> txtTitle, txtCount, txtLimit;
    Ref<Image> imgReward;
    Ref<PlayerCardSquadlistScript> card;
    Ref<PriceTag> price;
    Ref<Object> objSold, objDot;
    const EventShop::Item* item = nullptr;
    REFLECTED
};
