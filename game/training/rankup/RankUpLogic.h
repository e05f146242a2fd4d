// A rank-up: one more star for other cards of the same player, which are gone whether it succeeds or not.
#pragma once
#include <array>

#include "data/players/PlayerRows.h"

struct RankUpLogic {
    enum class Outcome { Refused, Failed, Raised };

    static int SlotCount(int star);
    // In percent; 0 if it may not be tried.
    static int Rate(int star, int cards);
    // His other cards in the squad, also those of the line-up.
    static std::vector<Footballer> CopiesOf(const Footballer& footballer);

    // What a card has gained since it came: stars, levels, skills, and experience for the next level. An untrained one has none of it.
    using Gains = std::array<int, 4>;
    static Gains GainsOf(const Footballer& card);

    // Everything at once, or nothing. `draw` is from 1 to 100, and succeeds up to the rate. Refused unless the material is enough, and
    // each card a copy of his outside the line-up.
    static Outcome Attempt(int footballerId, const std::vector<int>& material, int draw);
};
