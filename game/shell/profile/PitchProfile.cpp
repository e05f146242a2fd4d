/*
 * Rebuilds the small pitch from a formation: the old cards go, then slot i is paired with
 * footballer i and a card is made for each pair.
 */
#include "shell/profile/PitchProfile.h"

#include "gameplan/FormationLogic.h"
#include "gameplan/cards/PitchPlaces.h"
#include "players/cards/PlayerCardPitchHome.h"
#include "state/session/LocalCachingHome.h"

COMPONENT(PitchProfile, Component, FIELDS(rootPlayers, pbPlayer))

void PitchProfile::LoadPlayByFormation(int formationIndex) {
    rootPlayers->DestroyChildren();
    const Slots slots = SlotPick::InOrder(FormationLogic::GetFormation(formationIndex));
    // The pairs end with the shorter list: 11 slots and 9 players make i run from 8 down to 0. An
    // empty entry leaves its slot bare.
    currentPlayerList = LocalCachingHome::ListMainFootballer;
    // The forwards first: a card lies over the name plates of those who stand further up.
    for (std::size_t i = std::min(slots.size(), currentPlayerList.size()); i-- > 0;)
        if (currentPlayerList[i]) AddPlayer(slots[i], *currentPlayerList[i]);
}

void PitchProfile::AddPlayer(const PlayerFormationParse& slot, const PlayerFormation& player) {
    const auto place = pbPlayer.Instantiate(rootPlayers.Get());
    const auto card = place->FindBelow<PlayerCardPitchHome>();
    card->SetDataPlayer(player, slot);
    // The holder carries the position on the pitch, so the card sits at the holder's origin.
    card->rect().SetLocalPosition({});
    place->rect.SetLocalPosition(PlaceOnPitch(slot, rect().Size()));
}
