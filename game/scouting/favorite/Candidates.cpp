#include "scouting/favorite/Candidates.h"

#include "data/competitions/TeamRepository.h"
#include "data/lineup/ERole.h"
#include "data/players/InformationRepository.h"
#include "players/details/PlayerInfoLogic.h"
#include "scouting/draw/Wishlist.h"
#include "strength/Chemistry.h"

PlayerPool Candidates::OfTheDay(const PoolPlayerSilverContact& today) {
    const PlayerPool wished = Wishlist::Players();
    PlayerPool players;
    for (const auto playerClass : {SuperStarPlayer, StarPlayer, ProPlayer, NormalPlayer})
        for (const PlayersUse& player : today.lists[playerClass])
            if (std::ranges::count(wished, player.ID, &PlayersUse::ID) == 0) players.push_back(player);
    return players;
}

static bool Belongs(const PlayersUse& player, int type, int id) {
    if (type == Chemistry::Club) return player.TEAMID == id;
    if (type == Chemistry::League) {
        const auto club = TeamRepository::instance->GetTeamInDbByIndex(player.TEAMID);
        return club && club->LEAGUEID == id;
    }
    const auto information = InformationRepository::instance->GetInformationByID(player.ID);
    return information && information->NATIONAL == PlayerInfoLogic::GetNameNational(id);
}

PlayerPool Candidates::Of(PlayerPool players, int type, int id) {
    std::erase_if(players, [&](const PlayersUse& player) { return !Belongs(player, type, id); });
    return players;
}

PlayerPool Candidates::At(PlayerPool players, int position) {
    std::erase_if(players, [&](const PlayersUse& player) { return player.POSITION != RoleName(position); });
    return players;
}
