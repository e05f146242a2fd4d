// The eleven on the earlier screen before a match: the captain apart, the others by rating.
#pragma once
#include "ui/Text.h"

class PlayerCardPitchHome;

class DeckPrepareCtrler : public Component {
public:
    void LoadData(int index);
    void ClickBtnEdit();

private:
    void OnStart() override { LoadData(deckIndex); }

    int deckIndex = 1;
    Ref<PlayerCardPitchHome> playerCaptain;
    std::vector<Ref<PlayerCardPitchHome>> listPlayer;
    Ref<Text> tmpPower;
    REFLECTED
};
