// Coins for gems, as often as the user likes.
#pragma once
#include "shop/price/ShopRate.h"
#include "state/wallet/PlayerPrefTrackingCurrency.h"
#include "state/wallet/Purchase.h"

// The rate is the same for each size, so 500 gems bring ten times the coins of 50.
struct ItemExchange {
    const char* name;
    int gems;

    int Coins() const { return gems * ShopRate::coinsForGem; }
    Offer GetOffer() const {
        // gained is worked out now and kept by value, so the callback doesn't need the item any
        // more.
        return {.price = Price::Gems(gems), .reward = {.coins = Coins()}, .mark = [gained = Coins()] {
                    PlayerPrefTrackingCurrency::Add(&CashInComeModelTracking::StoreExchange, gained);
                }};
    }
};

inline constexpr std::array<ItemExchange, 4> exchangeItems{{{"A handful", 50}, {"A purse", 100}, {"A pile", 200}, {"A chest", 500}}};
