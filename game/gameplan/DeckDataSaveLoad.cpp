/*
 * Builds a fresh deck for the default formation, puts it into the home cache and saves it as deck
 * 1.
 */
#include "gameplan/DeckDataSaveLoad.h"

#include "gameplan/AutoPickPlayerRoleLogic.h"
#include "gameplan/FormationLogic.h"
#include "gameplan/SquadPick.h"
#include "state/session/DeckPrefers.h"
#include "state/session/LocalCachingHome.h"

void DeckDataSaveLoad::AutoPickFirstTime() {
    SquadPick pick = AutoPick(SlotPick::InOrder(FormationLogic::GetDefaultFormation()), false);
    // The best five lead the team and take the set pieces.
    DeckPlayers roles = pick.main;
    std::ranges::stable_sort(roles, std::greater(), [](const auto& player) { return player->_attribute; });
    // A squad with fewer than five starters gets a shorter role list; growing it would add null
    // players.
    roles.resize(std::min<std::size_t>(roles.size(), AutoPickPlayerRoleLogic::roles));

    DeckData deck;
    // The cache takes over each list and the deck copies it from there. From here on pick.main is
    // moved out, so the roles had to be copied before.
    deck.ListMain = LocalCachingHome::ListMainFootballer = std::move(pick.main);
    deck.ListSub = LocalCachingHome::ListSubFootballer = std::move(pick.sub);
    deck.ListReserves = LocalCachingHome::ListReverseFootballer = std::move(pick.reserves);
    deck.ListRole = LocalCachingHome::ListRoleFootballer = std::move(roles);
    deck.formationIndex = 0;
    DeckPrefers::SaveDeckData(deck, 1);
}
