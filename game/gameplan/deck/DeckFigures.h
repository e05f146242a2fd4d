// The figures by which a line-up is summed up, on the game plan and in a match.
#pragma once
#include <array>
#include <vector>

#include "data/lineup/LineUp.h"

namespace DeckFigures {

// Attack of the forwards, defence of keepers and defenders, creativity of the midfield, and the stamina of all divided by 23.
std::array<int, 4> Averages(const DeckPlayers& starters, const DeckPlayers& bench);
std::array<int, 4> Averages(const MatchPlayers& starters, const MatchPlayers& bench);

struct Rated {
    int role = 0, rating = 0;
};
// The mean rating of attack, midfield and defence; 0 for a line without players.
std::array<float, 3> LineRatings(const std::vector<Rated>& starters);
// The same of deck 1 as it is saved. A player counts for the line that he stands in, or for that of his own role.
std::array<float, 3> SavedLineRatings(bool byOwnRole = false);

// The level of each effect of the team roles (cash, condition, team spirit) in a match, and the player who brings it: the squad's best,
// whether he plays or not, and for the spirit the captain. Of equals the first of the line-up is named.
struct Effect {
    int level = 0, playerId = 0;
};
std::array<Effect, 3> Effects(int captainId, const std::vector<int>& lineUp = {});

}  // namespace DeckFigures
