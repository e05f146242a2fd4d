/*
 * Draws cards from a stored pool that shrinks with each opening, and rolls for the bonus card once
 * per opening, however many cards it has.
 */
#include "events/europack/LogicPackEuroEvent.h"

#include "base/Random.h"
#include "shop/packs/PackDraw.h"
#include "state/preferences/MarketPreferences.h"

using Stored = MarketPreferences;

const std::vector<int>& LogicPackEuroEvent::All() { return Stored::ListCardEuroPackKey.Default(); }
int LogicPackEuroEvent::CardsLeft() { return static_cast<int>(Stored::GetListCardEuroPack().size()); }
int LogicPackEuroEvent::GoldOpeningsLeft() { return Stored::GetnumberGoldOpenCardEuro(); }
// With 23 cards left the last entry applies, 1 in 100; with 2 left it is 1 in 27384.
int LogicPackEuroEvent::FeaturedRate() { return CardsLeft() > 1 ? ratesZavo.at(CardsLeft() - 1) : 0; }
bool LogicPackEuroEvent::IsSuccess(int rate) { return rate > 0 && Random("european pack").Between(1, rate) == 1; }

Offer LogicPackEuroEvent::Opening(int count, int gems) {
    const auto draw = [count](Reward& reward) {
        Ints pool = Stored::GetListCardEuroPack();
        reward.players = PackDraw::GetRandomPlayers(pool, count);
        // Rolled before the smaller pool is stored, so the chance goes by the cards left before
        // this opening.
        if (IsSuccess(FeaturedRate())) reward.players.push_back(featured);
        for (const int id : reward.players) std::erase(pool, id);
        Stored::SetListCardEuroPack(pool);
        return true;
    };
    return {.price = Price::Gems(gems), .inStock = [count] { return CardsLeft() >= count; }, .draw = draw};
}

Offer LogicPackEuroEvent::OpenCardByGold() {
    Offer offer = Opening(1, 200);
    // Replaces the test from Opening, as this offer can run out while cards remain.
    offer.inStock = [] { return CardsLeft() > 0 && GoldOpeningsLeft() > 0; };
    offer.mark = [] { Stored::SetnumberGoldOpenCardEuro(GoldOpeningsLeft() - 1); };
    return offer;
}
