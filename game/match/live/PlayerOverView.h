#pragma once
#include "data/lineup/LineUp.h"
#include "ui/Layout.h"
#include "ui/Text.h"

class StaminaBar;

// The card of a side's player who is nearest to the ball. It may be told every frame: each player's card is filled once.
class PlayerOverView : public Component {
public:
    void SetDataPlayer(const PlayerMatch& player, bool isUsers);

private:
    Template cardPlayer;
    Ref<Object> objCards, shown;
    Ref<Text> tmpPlayerName;
    Ref<StaminaBar> stamina;
    std::map<std::pair<int, int>, Ref<Object>> cards;  // by id and rating
    REFLECTED
};
