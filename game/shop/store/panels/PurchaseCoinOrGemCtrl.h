#pragma once
#include "shop/store/panels/StorePanel.h"

// Packs of training experience. A price buys at once; the rest of a card opens a closer look.
class PurchaseCoinOrGemCtrl : public OfferShelf {
public:
    void Refresh() override;

private:
    std::vector<int> packs;  // their places in ExpPack::All
    REFLECTED
};
