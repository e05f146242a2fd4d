// Line-ups of other users. Their numbers index the tables of match and strength, so they are checked where they come in.
#pragma once
#include "state/session/DeckRecords.h"

namespace ForeignLineUp {
// Duplicated cards exist only on their owner's device: each gets the id of the player it copies.
void CheckDataRankingAgain(DeckDataRanking& deck);
// After the repair: can a match be played against it?
bool IsPlayable(const DeckDataRanking& deck);
// A challenge file, repaired and with its names made fit to show; none if it can't be read or played.
std::optional<DeckDataRanking> Read(const std::string& text);

bool IsFormation(int formation);
// A player of the catalogue as he is shipped, with his star rank; null if there is none of that id.
std::shared_ptr<PlayerFormation> Player(int catalogueId);
// What another user typed, on one line and no longer than a label can hold.
std::string Name(std::string text);
}  // namespace ForeignLineUp
