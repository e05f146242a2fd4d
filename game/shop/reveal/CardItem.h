// The card of a pack of one: it spins out of the pack, turns into light, and the light into the player.
#pragma once
#include "players/cards/PlayerCardSquadlistScript.h"
#include "shop/reveal/Rarity.h"
#include "shop/reveal/RevealFacts.h"
#include "ui/Group.h"

class CardItem : public Component {
public:
    void SetCardRare(int ovr);
    void SetData(const PlayersUse& player);
    void StartFlipCard() { CalculateFlip(); }
    Event<> onSwapped;  // its face is gone, and the player about to show

private:
    Routine CalculateFlip();

    Ref<Object> card, particleSysIceBomb;
    Ref<Image> cardFront;
    Ref<Group> cardBack;
    Ref<PlayerCardSquadlistScript> cardInfomation;
    Ref<RevealFacts> facts;
    REFLECTED
};
