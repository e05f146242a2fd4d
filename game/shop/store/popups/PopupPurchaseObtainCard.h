#pragma once
#include "shell/frames/PriceTag.h"
#include "shop/offers/OfferLines.h"
#include "ui/lists/LongList.h"

// A pack of players before it is bought: everybody it can give, the chances by rating, and what is left of it.
class PopupPurchaseObtainCard : public Component {
public:
    void SetDataCard(const Pack& shown);
    void BuyOne();
    void BuyFive();

private:
    void SetTextRate();

    Ref<Text> txtTitle, txtLimitPack;
    Ref<Image> imgPack;
    Ref<LongList> cards;
    Ref<OfferLines> lines;
    Ref<Object> chances;
    std::vector<Ref<Text>> listTextRate;  // for the ratings 81 to 84
    Ref<PriceTag> btnOne, btnFive;
    const Pack* pack = nullptr;
    REFLECTED
};
