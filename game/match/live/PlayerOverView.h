#pragma once
#include "data/lineup/LineUp.h"
#include "ui/Image.h"
#include "ui/Layout.h"
#include "ui/Text.h"

class StaminaBar;

// The card of the player who was at the ball last. It may be told every frame: each player's card is filled once.
class PlayerOverView : public Component {
public:
    void SetDataPlayer(const PlayerMatch& player, bool isUsers);

private:
    Template cardPlayer;
    Ref<Object> objCards, shown;
    Ref<Image> imgTeam;
    Ref<Text> tmpPlayerName;
    Ref<StaminaBar> stamina;
    std::map<std::tuple<bool, int, int>, Ref<Object>> cards;  // by side, id and rating
    REFLECTED
};
