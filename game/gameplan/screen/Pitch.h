// A pitch with a card on each slot of a formation. Card i stands on slot i of the slots in their order; the cards glide when the
// formation changes.
#pragma once
#include "gameplan/cards/PitchPlaces.h"
#include "gameplan/cards/PlayerFormationScript.h"
#include "ui/Layout.h"

class Pitch : public Component {
public:
    using Card = Ref<PlayerFormationScript>;

    // The saved deck, which also becomes the line-up of the home cache. Without eleven starters the slots stay empty.
    void FillDeck1Ver2();
    void FillWorking();  // the line-up of the home cache
    // The same eleven in another formation; nothing but the pitch changes.
    void FillPlayerDontSave(int formation);
    // Somebody else's line-up, however much of it there is.
    void FillRanking(int formation, const DeckPlayers& listMain);
    void ChangeFormation(int formationIndex);  // after it was saved

    void MarkCaptain();
    const std::vector<Card>& Cards() const { return cards; }
    static int GetIndexFormation();
    static int GetIndexTactic();

private:
    void OnUpdate() override;
    void Fill(int formation, const DeckPlayers& players);
    void PlaceSlots(int formation);

    Ref<Object> rootPlayers, rootplayerPos;
    Template pbPlayer, pbPlayerPos;
    Ref<Text> txtNameFormation;
    Slots listFormation;
    std::vector<Card> cards;
    PitchPlaces places;
    REFLECTED
};
