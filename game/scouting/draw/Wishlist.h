// Up to three of the day's players whom Silver contracts bring more often. Slots count from 0.
#pragma once
#include "scouting/data/GachaPools.h"

namespace Wishlist {
constexpr int slots = 3;
int PullsToUnlock(int slot);             // 0 once it is open
std::optional<PlayersUse> In(int slot);  // nobody also for an id that the catalogue doesn't know
PlayerPool Players();
void Set(int slot, int playerId);  // 0 empties it
void ResetListFavorite();          // empties it on a new day; the slots stay open
}  // namespace Wishlist

// The chances within one class of the day's pool. The draw and the list of players both go by them.
class SilverOdds {
public:
    SilverOdds(const PlayerPool& listToday, const PlayerPool& wishlist, DropRatePlayerEnum playerClass);
    int GetIdPlayerSilver() const;  // draws one
    double GetRate(int idPlayer) const;

private:
    std::vector<int> favourites, others;
    int percentOfFavourites = 0;  // all of them together
};
