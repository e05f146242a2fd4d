/*
 * Lays the squad out on a formation and publishes the result. Loading clears the pitch, gives up
 * to eleven slots a player each, and stores those placed as the main list and all others as
 * substitutes. Listeners hear of it last, when both lists are already in place.
 */
#include "players/older/PitchInTeamInfo.h"

#include "data/lineup/PlayerFormationAdapter.h"
#include "data/players/FootballerRepository.h"
#include "gameplan/FormationLogic.h"
#include "state/session/EventHubs.h"
#include "state/session/LocalCachingHome.h"

COMPONENT(PitchInTeamInfo, Component,
          FIELDS(rootPlayers, pbPlayer) OPTIONAL(rootPlayersTools) HANDLERS(LoadPlayByFormation, ChangeFormation))

void PitchInTeamInfo::LoadPlayByFormation(int formationIndex) {
    const Slots& slots = FormationLogic::GetFormation(formationIndex);
    for (const auto& root : {rootPlayers, rootPlayersTools})
        if (root) root->DestroyChildren();
    FillPlayerToFormation(slots);
}

void PitchInTeamInfo::ChangeFormation(int formationIndex) {
    LoadPlayByFormation(formationIndex);
    LocalCachingHome::FormationPicked = formationIndex;
}

// Each slot takes the first who is left of its role or a later one; a slot that nobody is left for stays empty.
void PitchInTeamInfo::FillPlayerToFormation(const Slots& slots) {
    DeckPlayers squad = PlayerFormationAdapter::ConvertListFootballerToListPlayerFormation(FootballerRepository::GetListFootballer());
    // The search below takes the first player whose role is high enough, so only a sorted squad
    // yields the closest one. With roles 0, 2 and 3, a slot of role 1 takes the 2. Players of
    // equal role keep their order.
    std::ranges::stable_sort(squad, {}, [](const auto& player) { return player->_role; });
    currentPlayerList.clear();
    for (std::size_t i = 0; i < std::min<std::size_t>(slots.size(), 11); i++) {
        const auto found = std::ranges::find_if(squad, [&](const auto& player) { return player->_role >= slots[i]._role; });
        // A skipped slot leaves no gap in currentPlayerList, so a position in that list isn't
        // always the slot's number.
        if (found == squad.end()) continue;
        AddPlayer(slots[i], *found);
        // Erasing comes after AddPlayer has stored the pointer, and makes sure nobody is placed
        // twice.
        squad.erase(found);
    }
    LocalCachingHome::ListMainFootballer = currentPlayerList;
    LocalCachingHome::ListSubFootballer = squad;
    if (TeamEventManager::Instance) TeamEventManager::Instance->UpdateListFootballer(currentPlayerList);
}

void PitchInTeamInfo::AddPlayer(const PlayerFormationParse& slot, const std::shared_ptr<PlayerFormation>& player) {
    pbPlayer.Make<PlayerCardPitchHome>(rootPlayers.Get())->SetDataPlayer(*player, slot);
    currentPlayerList.push_back(player);
}
