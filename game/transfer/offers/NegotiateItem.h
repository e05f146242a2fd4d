// One offer: who is wanted, by which club, for how much.
#pragma once
#include "scene/Component.h"
#include "transfer/offers/BidLogic.h"

class NegotiateItem : public Component {
public:
    void SetDataOffer(const Bid& offered);
    void SetEmpty();
    const Bid& Offer() const { return bid; }  // a blank one if it is empty
    void ClickAccept();
    void CLickReject();

private:
    void ShowOffer(bool isShown);
    void AcceptOffer(const Bid& confirmed);
    void RejectOffer(const Bid& confirmed);

    Ref<class Text> txtNumberCoin, txtNameClub;
    Ref<class Image> imgClub;
    Ref<class CardTransferItem> cardItem;
    Ref<Object> objOffer, objEmpty;
    Bid bid;
    REFLECTED
};
