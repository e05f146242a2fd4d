// Changes to a line-up. They work on any deck, so that one can be tried on a copy; players are told apart by their ids.
#pragma once
#include "state/session/DeckRecords.h"

namespace LineUpLogic {
using Player = std::shared_ptr<PlayerFormation>;

// The lists of the home cache, with the saved formation, tactic and strategy. The players are the cache's own.
DeckData Working();
// A deck without its reserves, and with players of its own: nothing done to it reaches the first.
DeckData Trial(DeckData deck = Working());
// Makes its four lists those of the home cache.
void LayOut(const DeckData& deck);

// Gives each starter the role of his slot in the deck's formation, and his rating there; a substitute has that of his own position.
void Seat(DeckData& deck);
// The eleven goes to that formation, everybody to where he suits.
void ChangeFormation(DeckData& deck, int formation);
// Two players change places, wherever they are; who is neither a starter nor on the bench is a reserve. One who leaves the pitch hands
// his roles over and has the rating of his own position again.
void Swap(DeckData& deck, const Player& one, const Player& other);
// Role 0 is the captain's. False for a player who isn't a starter.
bool GiveRole(DeckData& deck, int role, int playerId);

int RatingAt(int playerId, int role);  // 0 for a player without ratings
int OriginOf(int playerId);            // the real player: the same for all his cards
}  // namespace LineUpLogic
