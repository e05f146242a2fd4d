/*
 * Builds the list of packs once and turns a pack into offers, priced by the points it holds at one
 * rate for all.
 */
#include "shop/offers/ExpPacks.h"

#include "shop/packs/OfferKeys.h"
#include "shop/price/ShopRate.h"

const std::vector<ExpPack>& ExpPack::All() {
    using enum RewardKind;
    static const std::vector<ExpPack> packs = [] {
        std::vector<ExpPack> made{{"Welcome pack", AllExp, 2000, &OfferKeys::WelcomPack},
                                  {"Small pack", AllExp, 1500},
                                  {"Medium pack", AllExp, 5000},
                                  {"Extra pack", AllExp, 20'000, &OfferKeys::ExtraPack}};
        for (const RewardKind pool : {FW, MF, DF, GK})
            made.insert(made.end(), {{"Small pack", pool, 1000}, {"Medium pack", pool, 4000}, {"Extra pack", pool, 17'500}});
        return made;
    }();
    return packs;
}

// AllExp gives the amount to each of four pools: the small pack of 1500 is priced as 6000 points,
// a single pool's 1000 as 1000.
int ExpPack::Coins() const { return amount * (kind == RewardKind::AllExp ? 4 : 1) * ShopRate::coinsForPoint; }

std::optional<Offer> ExpPack::ForGems() const {
    return key ? std::optional(For(Price::Gems(Coins() / ShopRate::coinsForGem))) : std::nullopt;
}

Offer ExpPack::For(Price price) const {
    Offer offer{price, Contents()};
    // The key is copied into the callback, so the offer doesn't hold on to this pack.
    if (key) offer.mark = [bought = key] { bought->Set(1); };
    return offer;
}
