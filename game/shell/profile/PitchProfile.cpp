#include "shell/profile/PitchProfile.h"

#include "gameplan/FormationLogic.h"
#include "players/cards/PlayerCardPitchHome.h"
#include "state/session/LocalCachingHome.h"

COMPONENT(PitchProfile, Component, FIELDS(rootPlayers, pbPlayer))

void PitchProfile::LoadPlayByFormation(int formationIndex) {
    rootPlayers->DestroyChildren();
    const Slots slots = SlotPick::InOrder(FormationLogic::GetFormation(formationIndex));
    currentPlayerList = LocalCachingHome::ListMainFootballer;
    for (std::size_t i = 0; i < std::min(slots.size(), currentPlayerList.size()); i++)
        if (currentPlayerList[i]) AddPlayer(slots[i], *currentPlayerList[i]);
}

void PitchProfile::AddPlayer(const PlayerFormationParse& slot, const PlayerFormation& player) {
    const auto card = pbPlayer.Make<PlayerCardPitchHome>(rootPlayers.Get());
    card->SetDataPlayer(player, slot);
    // The places are spread to this pitch, with room for the names.
    card->rect().SetLocalPosition({slot._localposX * 0.92f, slot._localposY * 1.2f + 20});
}
