// How the career player sees his squad.
#pragma once
#include "data/players/PlayerRows.h"
#include "tests/career/Hands.h"

namespace Cards {
std::vector<Footballer> Starters();
std::vector<Footballer> Reserves();  // neither starters nor substitutes; the weakest first
// What a player's rating will be when he is trained as far as his stars allow.
int Promise(const Footballer& card);
int Promise(const PlayersUse& player);
// The most promising of each group, for so many elevens.
std::vector<Footballer> Prospects(int elevens);
std::vector<Footballer> Spares();  // the reserves that are neither prospects nor copies of one
int SquadSize();
int GroupOf(const Footballer& player);  // whose experience he trains with
void TapCard(int id);                   // in the list that is shown
void Field(const Footballer& player);   // on the game plan: he replaces the weakest starter of his group
}  // namespace Cards
