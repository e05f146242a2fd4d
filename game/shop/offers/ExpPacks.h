// The sixteen packs of training experience. None of them is limited.
#pragma once
#include "state/wallet/Purchase.h"
#include "storage/Preference.h"

struct ExpPack {
    const char* name;
    RewardKind kind;  // a pool, or AllExp for so much in each
    int amount;
    int coins, gems = 0;                   // with gems it can be paid either way
    const Preference<int>* key = nullptr;  // notes that it was bought

    static const std::vector<ExpPack>& All();
    Reward Contents() const { return Reward::Of(kind, amount); }
    Offer ForCoins() const { return For(Price::Coins(coins)); }
    std::optional<Offer> ForGems() const;

private:
    Offer For(Price price) const;
};
