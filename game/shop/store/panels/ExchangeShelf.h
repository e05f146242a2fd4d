#pragma once
#include "shop/store/panels/StorePanel.h"

// Coins for gems.
class ExchangeShelf : public OfferShelf {
public:
    void Refresh() override;
    static void Show(OfferCard& offer, std::size_t place);  // in exchangeItems
    REFLECTED
};
