#pragma once
#include "shop/store/panels/StorePanel.h"

// Coins for gems.
class ExchangeShelf : public OfferShelf {
public:
    void Refresh() override;
    REFLECTED
};
