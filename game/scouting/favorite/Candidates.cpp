/*
 * Narrows down the players offered for the wishlist. OfTheDay gathers the day's pool without those
 * already wished for, and the two filters take a pool by value and return what is left in the same
 * order, so they can be chained.
 */
#include "scouting/favorite/Candidates.h"

#include "data/lineup/ERole.h"
#include "scouting/draw/Wishlist.h"
#include "strength/Chemistry.h"

PlayerPool Candidates::OfTheDay(const PoolPlayerSilverContact& today) {
    const PlayerPool wished = Wishlist::Players();
    PlayerPool players;
    // Classes don't overlap and each is sorted, so going from Super Star down keeps the whole list
    // best first.
    for (const auto playerClass : {SuperStarPlayer, StarPlayer, ProPlayer, NormalPlayer})
        for (const PlayersUse& player : today.lists[playerClass])
            if (std::ranges::count(wished, player.ID, &PlayersUse::ID) == 0) players.push_back(player);
    return players;
}

PlayerPool Candidates::Of(PlayerPool players, int type, int id) {
    std::erase_if(players, [&](const PlayersUse& player) { return !Chemistry::Belongs(player, type, id); });
    return players;
}

PlayerPool Candidates::At(PlayerPool players, int position) {
    std::erase_if(players, [&](const PlayersUse& player) { return player.POSITION != RoleName(position); });
    return players;
}
