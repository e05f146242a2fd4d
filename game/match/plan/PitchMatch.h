// Where the cards of a match lie. Both keep their cards from one filling to the next.
#pragma once
#include "gameplan/cards/PitchPlaces.h"
#include "match/plan/PlayerPitch.h"
#include "ui/Layout.h"

using MatchCards = std::vector<Ref<PlayerPitch>>;

// Card i stands on slot i; the cards glide when the formation changes.
class PitchMatch : public Component {
public:
    void Fill(int formation, const MatchPlayers& players, bool isUsers = true);
    // The match deck's eleven as they would stand and be rated in a formation. Nothing is saved.
    void FillPlayerFormation(int formation);
    const MatchCards& Cards() const { return cards; }

private:
    void OnUpdate() override;

    Ref<Object> objRoot, objPosRoot;
    Template pbPlayer, pbPos;
    Ref<Text> txtNameFormation;
    Slots slots;
    MatchCards cards;
    int shownFormation = -1;
    PitchPlaces places;
    REFLECTED
};

// Rows of cards, from the upper left.
class BenchMatch : public Component {
public:
    void Fill(const MatchPlayers& players);
    const MatchCards& Cards() const { return cards; }

private:
    Template pbSeat;
    MatchCards cards;
    REFLECTED
};
