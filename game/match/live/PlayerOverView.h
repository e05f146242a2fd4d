#pragma once
#include "data/lineup/LineUp.h"
#include "scene/Component.h"
#include "ui/Layout.h"

class Rehearsed;
class StaminaBar;

// The card of the player who was at the ball last. Each player's card is filled once, and then only shown or not.
class PlayerOverView : public Component {
public:
    Ref<Rehearsed> Prepare(const PlayerMatch& player, bool isUsers);  // so that his pictures are there in time
    void SetDataPlayer(const PlayerMatch& player, bool isUsers);

private:
    Template cardPlayer;
    Ref<Rehearsed> shown;
    Ref<StaminaBar> stamina;
    std::map<std::tuple<bool, int, int>, Ref<Rehearsed>> cards;  // by side, id and rating
    REFLECTED
};
