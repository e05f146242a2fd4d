// The card of the player whom a track leads to, and the level that gives him.
#pragma once
#include "passes/PassStrip.h"
#include "ui/Text.h"

class PlayerMonthStarPass : public Component {
public:
    void Show(const PassStrip& strip, int track);  // hides itself if the track has no player

private:
    void Tap();

    Event<> click;
    int playerId = 0;
    Ref<class PlayerCardSquadlistScript> card;
    Ref<Text> trackText, levelText;
    REFLECTED
};
