// The sixteen packs of training experience. None of them is limited, so all cost the same for each point.
#pragma once
#include "state/wallet/Purchase.h"
#include "storage/Preference.h"

struct ExpPack {
    const char* name;
    RewardKind kind;  // a pool, or AllExp for so much in each
    int amount;
    const Preference<int>* key = nullptr;  // notes that it was bought; such a pack can also be paid in gems

    static const std::vector<ExpPack>& All();
    Reward Contents() const { return Reward::Of(kind, amount); }
    Offer ForCoins() const { return For(Price::Coins(Coins())); }
    std::optional<Offer> ForGems() const;

private:
    int Coins() const;
    Offer For(Price price) const;
};
