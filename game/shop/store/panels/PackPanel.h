#pragma once
#include "shop/store/panels/StorePanel.h"

struct Pack;

// Packs of players. One that is sold out leaves the shelf.
class PackPanel : public OfferShelf {
public:
    void Refresh() override;

private:
    void Show(OfferCard& offer, const Pack& pack);

    std::vector<int> packs;  // their ids
    bool hasFreePack = false;
    Ref<Object> soldOut;
    REFLECTED
};
