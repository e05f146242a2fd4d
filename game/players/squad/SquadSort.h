// The squad in the orders that lists offer. Lists sort copies: places in a line-up and in other lists stay as they are.
#pragma once
#include <vector>

#include "data/lineup/LineUp.h"
#include "data/players/PlayerRows.h"

namespace SquadSort {
enum Order { ByRating, ByPosition, LineUpFirst };

// Starters and substitutes.
std::vector<int> LineUpIds(const DeckPlayers& main, const DeckPlayers& substitutes);
std::vector<int> SavedLineUpIds();  // of deck 1
bool IsIn(const std::vector<int>& ids, int id);

// By position from CF back to GK, then rating, then the first letter of the name.
bool ComparePlayer(const Footballer& p1, const Footballer& p2);
// The best first, those of the line-up before all others, or after them.
std::vector<Footballer> GetLineUp(std::vector<Footballer> footballers, const std::vector<int>& playerID, bool isFirst = true);
// Any other order leaves them as they are.
std::vector<Footballer> Sorted(std::vector<Footballer> footballers, int order, const std::vector<int>& playerID);
}  // namespace SquadSort
