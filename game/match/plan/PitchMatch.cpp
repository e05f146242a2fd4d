#include "match/plan/PitchMatch.h"

#include "data/tables/FormationConfig.h"
#include "gameplan/cards/PitchPlaces.h"
#include "gameplan/cards/PlayerPrefabSlot.h"
#include "match/rules/MatchDeck.h"

COMPONENT(PitchMatch, Component, FIELDS(objRoot, objPosRoot, pbPlayer, pbPos) OPTIONAL(txtNameFormation))
COMPONENT(BenchMatch, Component, FIELDS(pbSeat))

void PitchMatch::Fill(int formation, const MatchPlayers& players, bool isUsers) {
    const Slots slots = MatchDeck::SlotsOf(formation);
    const bool hasChanged = std::exchange(shownFormation, formation) != formation;
    if (txtNameFormation) txtNameFormation->SetText(std::string(FormationConfig::names.at(formation)));
    if (hasChanged) {
        objPosRoot->DestroyChildren();
        KeepCards(cards, players, [](const PlayerPitch& card) { return card.player.id; });
    }
    for (std::size_t i = 0; i < std::min(slots.size(), players.size()); i++) {
        const Vec2 place = PlaceOnPitch(slots[i], objRoot->rect.Size());
        if (i == cards.size()) {
            cards.push_back(pbPlayer.Make<PlayerPitch>(objRoot.Get()));
            cards[i]->rect().SetLocalPosition(place);
        } else if (hasChanged)
            cards[i]->GlideTo(place);
        cards[i]->SetData(*players[i], PlayerPitch::Kind::PITCH, isUsers);
        if (!hasChanged) continue;
        const auto marker = pbPos.Make<PlayerPrefabSlot>(objPosRoot.Get());
        marker->rect().SetLocalPosition(place);
        marker->SetDataSlot(slots[i]._role);
    }
}

void PitchMatch::FillPlayerFormation(int formation) { Fill(formation, MatchDeck::Placed(formation)); }

void BenchMatch::Fill(const MatchPlayers& players) {
    while (cards.size() < players.size()) cards.push_back(pbSeat.Instantiate(&object())->FindBelow<PlayerPitch>());
    for (std::size_t i = 0; i < players.size(); i++) cards[i]->SetData(*players[i], PlayerPitch::Kind::SUB);
}
