// The three opponents on offer, drawn from the places around the user's own.
#pragma once
#include "ranking/rules/RoomTable.h"

namespace OpponentDraw {
constexpr int redraws = 3;  // of each new set
constexpr int PriceOfRedraw(int redrawsLeft) { return (redraws - std::clamp(redrawsLeft, 1, redraws)) * 2000; }

// `listIndex` holds the table's positions that are still free, `rank` is the user's. Gives a position in that list, from `range` before
// his to just short of `range` after it; -1 if nobody is there.
int GetIndexOpponent(int rank, const std::vector<int>& listIndex, int range);
// A new set. In a room that is too small some of its ids stay empty.
DataOpponent Find3Opponent(const RoomTable& table, int rank);
// The stored set, with others in place of those who have left the room.
DataOpponent Find3Opponent(const RoomTable& table, int rank, DataOpponent stored);
// The best placed first.
std::vector<DataUser> Offered(const RoomTable& table, const DataOpponent& set);
}  // namespace OpponentDraw
