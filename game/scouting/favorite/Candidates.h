// Who can be put on the wishlist. Narrowing a list keeps its order.
#pragma once
#include "scouting/data/GachaPools.h"

namespace Candidates {
PlayerPool OfTheDay(const PoolPlayerSilverContact& today);  // the best first, without those who are on it
PlayerPool Of(PlayerPool players, int type, int id);        // a club, nation or league, by Chemistry::Type
PlayerPool At(PlayerPool players, int position);            // an ERole
}  // namespace Candidates
