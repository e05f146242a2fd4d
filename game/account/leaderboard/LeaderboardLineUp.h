// What an entry of the global ranking tells of a line-up.
#pragma once
#include "account/leaderboard/LeaderboardRecords.h"
#include "data/lineup/LineUp.h"

namespace LeaderboardLineUp {
// A duplicated card counts as the player it copies.
int CatalogueId(const PlayerFormation& card);
// Fills in the starters, the best of them and the squad's value, by the ratings and stars that the records hold.
void Describe(const DeckPlayers& listMain, const DeckPlayers& listSub, LeaderBoardDataModel& entry);
}  // namespace LeaderboardLineUp
