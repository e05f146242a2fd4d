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
    constexpr float sclX = 2.0f / 3;  // of the places across and of the cards; lengthwise there is room for the names
    const auto card = pbPlayer.Make<PlayerCardPitchHome>(rootPlayers.Get());
    card->SetDataPlayer(player, slot);
    card->rect().SetLocalPosition({slot._localposX * sclX, slot._localposY + 25});
    card->rect().SetScale(sclX);
}
