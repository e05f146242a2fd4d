#pragma once
#include "shop/store/panels/StorePanel.h"

struct Pack;

// Packs of players. One that is sold out leaves the shelf.
class PackPanel : public OfferShelf {
public:
    void Refresh() override;
    void ShowStarters();

private:
    void Show(OfferCard& offer, const Pack& pack);

    std::vector<int> packs;  // their ids
    bool hasFreePack = false;
    int places = 0;                 // if given, the shelf shows so many offers: the first packs that are left, then coins for gems
    Ref<Object> starters;           // the banner that leads to the starter packs
    Ref<Object> soldOut, unopened;  // in place of no packs; the second while starter packs can still be opened
    REFLECTED
};
