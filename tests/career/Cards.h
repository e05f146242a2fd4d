// How the career player sees his squad.
#pragma once
#include "data/players/PlayerRows.h"
#include "tests/career/Hands.h"

namespace Cards {
std::vector<Footballer> Starters();
std::vector<Footballer> Reserves();  // neither starters nor substitutes; the weakest first
int SquadSize();
int GroupOf(const Footballer& player);  // whose experience he trains with
void TapCard(int id);                   // in the list that is shown
}  // namespace Cards
