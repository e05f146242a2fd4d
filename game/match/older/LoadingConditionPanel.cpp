/*
 * Throws away and rebuilds the cards of a small pitch each time the panel is enabled, from the
 * main players and the picked formation in the match cache.
 */
#include "match/older/LoadingConditionPanel.h"

#include "gameplan/FormationLogic.h"
#include "gameplan/cards/PitchPlaces.h"
#include "match/plan/PlayerPitch.h"
#include "match/rules/MatchDeck.h"
#include "state/session/LocalCachingMatch.h"

COMPONENT(LoadingConditionPanel, Component, FIELDS(pbPlayer, objContain) HANDLERS(FillFootballerToPitch))

void LoadingConditionPanel::FillFootballerToPitch() {
    objContain->DestroyChildren();
    const MatchPlayers& players = LocalCachingMatch::listMainFootballer;
    const Slots& slots = FormationLogic::GetFormation(LocalCachingMatch::formationPicked);
    for (std::size_t i = 0; i < std::min(slots.size(), players.size()); i++) {
        // With eleven players slot 0 takes player 0, slot 1 takes player 10 and slot 10 takes
        // player 1. It is a copy, so Place leaves the cached player as he is.
        PlayerMatch player = *players[(players.size() - i) % players.size()];
        MatchDeck::Place(player, slots[i]._role);
        const auto card = pbPlayer.Make<PlayerPitch>(objContain.Get());
        card->rect().SetLocalPosition(PlaceOnPitch(slots[i], objContain->rect.Size()));
        card->SetData(player, PlayerPitch::Kind::PITCH);
    }
}
