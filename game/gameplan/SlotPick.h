// Filling the slots of a formation with players. Whoever stands on slot i of a line-up is its player i.
#pragma once
#include "data/lineup/LineUpIds.h"

using Slots = std::vector<PlayerFormationParse>;

namespace SlotPick {
// The order in which every line-up lists its slots: by role, GK first, then CF, CB, SS and so on; slots of one role as in the layout.
Slots InOrder(Slots layout);

// For clubs: each slot gets the best player whose own role it is; what stays empty gets the best of those left over. A squad that is too
// small leaves empty records with id 0. Marks the chosen as selected.
DeckPlayers Specialists(const Slots& ordered, const DeckPlayers& squad);

// For the user's squad: each slot in turn gets the player with the highest score for it, in which his own position counts double.
// The rest of the score is his tempPointSub. Marks the chosen as selected.
DeckPlayers HighestScores(const Slots& ordered, const DeckPlayers& pool);

// For an eleven that changes its formation: which of them takes each slot of the new one, so that their ratings add up highest. Among
// equals everybody stays near to where he stood.
std::vector<std::size_t> BestSeats(const std::vector<int>& playerIds, const Slots& before, const Slots& after);
template <class Players>
Players Reseated(const Players& eleven, const Slots& before, const Slots& after) {
    Players seated;
    for (const std::size_t seat : BestSeats(IdsOf(eleven), before, after)) seated.push_back(eleven[seat]);
    return seated;
}

// Up to 12 players not selected yet, among them a goalkeeper, a centre back and a centre forward where there are any. Marks them.
DeckPlayers Bench(const DeckPlayers& squad);
}  // namespace SlotPick
