/*
 * Makes the offers for drawing from a chapter's remaining players. Draw builds the common part, a
 * price in gems, a stock test and the draw itself; OpenCardByGold adds a limit of its own. The
 * offers read the stored lists when they are used, not when they are made.
 */
#include "shop/allstars/LogicOpenTeamOfTheSeason.h"

#include "shop/packs/PackDraw.h"
#include "state/preferences/MarketPreferences.h"

using Stored = MarketPreferences;

// Chapters run from 0 to 4; another number throws. The lookup of the pool uses chapter, which
// therefore has to be declared before it.
LogicOpenTeamOfTheSeason::LogicOpenTeamOfTheSeason(int number)
    : chapter(static_cast<std::size_t>(number)),
      pool(std::array{&Stored::ListCardEnglishPackKey, &Stored::ListCardSpainPackKey, &Stored::ListCardFrancePackKey,
                      &Stored::ListCardItalyPackKey, &Stored::ListCardGermanyPackKey}
               .at(chapter)) {}

int LogicOpenTeamOfTheSeason::GoldOpeningsLeft() const { return Stored::GetListnumberGoldTeamOfSeason().at(chapter); }

std::string LogicOpenTeamOfTheSeason::PlayersLeftText() const {
    return std::to_string(Left().size()) + "/" + std::to_string(Team().size());
}

std::string LogicOpenTeamOfTheSeason::GoldOpeningsText() const {
    // The total is the stored key's default, so it stays the same while openings are used up.
    return std::to_string(GoldOpeningsLeft()) + "/" + std::to_string(Stored::ListnumberGoldTeamOfSeasonKey.Default().at(chapter));
}

Offer LogicOpenTeamOfTheSeason::Draw(int count, int gems) const {
    // Captures the pool and the count, not this object, so the offer can outlive it.
    const auto draw = [stored = pool, count](Reward& reward) {
        Ints left = stored->Get();
        reward.players = PackDraw::GetRandomPlayers(left, count);
        // Drawn players leave the pool and can't be drawn again: of 7 left, a draw of 5 stores 2.
        for (const int id : reward.players) std::erase(left, id);
        stored->Set(left);
        return true;
    };
    // A draw needs its full count: with 4 players left, one of 5 is out of stock.
    return {.price = Price::Gems(gems), .inStock = [stored = pool, count] { return std::ssize(stored->Get()) >= count; }, .draw = draw};
}

Offer LogicOpenTeamOfTheSeason::OpenCardByGold() const {
    Offer offer = Draw(1, 200);
    // Replaces the stock test from Draw, as the openings must last too. It holds a copy of this
    // object, for the same reason as the draw.
    offer.inStock = [*this] { return !Left().empty() && GoldOpeningsLeft() > 0; };
    offer.mark = [index = chapter] {
        Ints left = Stored::GetListnumberGoldTeamOfSeason();
        // Lowers this chapter's count alone; the list is stored whole, with the others unchanged.
        left.at(index)--;
        Stored::SetListnumberGoldTeamOfSeason(left);
    };
    return offer;
}
