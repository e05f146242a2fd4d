// Coins for gems, as often as the user likes.
#pragma once
#include "state/wallet/PlayerPrefTrackingCurrency.h"
#include "state/wallet/Purchase.h"

struct ItemExchange {
    const char* name;
    int gems, coins;

    Offer GetOffer() const {
        return {.price = Price::Gems(gems), .reward = {.coins = coins}, .mark = [gained = coins] {
                    PlayerPrefTrackingCurrency::Add(&CashInComeModelTracking::StoreExchange, gained);
                }};
    }
};

inline constexpr std::array<ItemExchange, 4> exchangeItems{
    {{"A handful", 50, 2500}, {"A purse", 100, 5000}, {"A pile", 200, 11'000}, {"A chest", 500, 28'000}}};
