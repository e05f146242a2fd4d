#pragma once
#include "shop/store/panels/StorePanel.h"

// The store's tab of rewards for advertisements.
class AdsRewardManager : public OfferShelf {
public:
    void Refresh() override;
    REFLECTED
};
