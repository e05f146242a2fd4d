/*
 * Fills the pitch and the bench with cards, and makes new ones only when there are too few. A new
 * formation also rebuilds the slot marks and arranges the cards again, while the same formation
 * only refreshes what the cards show.
 */
#include "match/plan/PitchMatch.h"

#include "data/tables/FormationConfig.h"
#include "gameplan/cards/PlayerPrefabSlot.h"
#include "match/rules/MatchDeck.h"

COMPONENT(PitchMatch, Component, FIELDS(objRoot, objPosRoot, pbPlayer, pbPos) OPTIONAL(txtNameFormation))
COMPONENT(BenchMatch, Component, FIELDS(pbSeat))

void PitchMatch::Fill(int formation, const MatchPlayers& players, bool isUsers) {
    // Both are settled before anything changes. The first filling has no cards yet and so doesn't
    // glide, but it counts as a change because shownFormation starts at -1.
    const bool glides = !cards.empty(), hasChanged = std::exchange(shownFormation, formation) != formation;
    if (txtNameFormation) txtNameFormation->SetText(std::string(FormationConfig::names.at(formation)));
    if (hasChanged) {
        slots = MatchDeck::SlotsOf(formation);
        objPosRoot->DestroyChildren();
        // Done while the cards still hold their former players; the loop below writes player i on
        // card i.
        KeepCards(cards, players, [](const PlayerPitch& card) { return card.player.id; });
    }
    for (std::size_t i = 0; i < std::min(slots.size(), players.size()); i++) {
        if (i == cards.size()) cards.push_back(pbPlayer.Make<PlayerPitch>(objRoot.Get()));
        cards[i]->SetData(*players[i], PlayerPitch::Kind::PITCH, isUsers);
        if (hasChanged) pbPos.Make<PlayerPrefabSlot>(objPosRoot.Get())->SetDataSlot(slots[i]._role);
    }
    if (hasChanged) places.Arrange(*objRoot, *objPosRoot, cards, slots, glides);
}

void PitchMatch::OnUpdate() { places.Follow(*objRoot, *objPosRoot, cards, slots); }

// Placed gives the players for this formation, so a formation that isn't stored can be shown as
// well.
void PitchMatch::FillPlayerFormation(int formation) { Fill(formation, MatchDeck::Placed(formation)); }

void BenchMatch::Fill(const MatchPlayers& players) {
    while (cards.size() < players.size()) cards.push_back(pbSeat.Instantiate(&object())->FindBelow<PlayerPitch>());
    for (std::size_t i = 0; i < players.size(); i++) cards[i]->SetData(*players[i], PlayerPitch::Kind::SUB);
}
