#include "shop/offers/ExpPacks.h"

#include "shop/packs/OfferKeys.h"

const std::vector<ExpPack>& ExpPack::All() {
    using enum RewardKind;
    static const std::vector<ExpPack> packs = [] {
        std::vector<ExpPack> made{{"Welcome pack", AllExp, 2000, 40'000, 200, &OfferKeys::WelcomPack},
                                  {"Small pack", AllExp, 1500, 60'000},
                                  {"Medium pack", AllExp, 5000, 200'000},
                                  {"Extra pack", AllExp, 20'000, 640'000, 3000, &OfferKeys::ExtraPack}};
        for (const RewardKind pool : {FW, MF, DF, GK})
            made.insert(made.end(),
                        {{"Small pack", pool, 1000, 10'000}, {"Medium pack", pool, 4000, 40'000}, {"Extra pack", pool, 17'500, 175'000}});
        return made;
    }();
    return packs;
}

std::optional<Offer> ExpPack::ForGems() const { return gems > 0 ? std::optional(For(Price::Gems(gems))) : std::nullopt; }

Offer ExpPack::For(Price price) const {
    Offer offer{price, Contents()};
    if (key) offer.mark = [bought = key] { bought->Set(1); };
    return offer;
}
