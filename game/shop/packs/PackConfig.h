// The packs that hold players: what each costs, gives and draws, and the key that limits it.
#pragma once
#include "shop/packs/PackDraw.h"
#include "state/wallet/Purchase.h"
#include "storage/Preference.h"

struct Pack {
    enum class Stock {
        Unlimited,  // the key only notes that it was opened
        Once,       // while the key has its default
        Cards,      // the key counts the cards that are left
        Starter     // paid for first, opened later
    };
    int id = 0;
    std::string name{}, picture{};  // none for a pack without an offer
    Price price{};
    Reward reward{};
    std::vector<PackDraw> draws{};
    const Preference<int>* key = nullptr;
    Stock stock = Stock::Once;
    bool countsAsSigning = true;

    int Left() const;   // of a limited one
    int Limit() const;  // what is left of it at first
};

namespace PackConfig {
constexpr int elite = 4;
const std::vector<Pack>& All();
const Pack* Find(int id);
const Pack& Get(int id);                 // raises std::out_of_range for an id that is no player pack
const Pack& Free();                      // the only one without an id
const Pack* FiveOf(const Pack& single);  // a bundle's five cards at once; none for other packs
}  // namespace PackConfig
