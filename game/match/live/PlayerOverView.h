#pragma once
#include "data/lineup/LineUp.h"
#include "ui/Group.h"
#include "ui/Image.h"
#include "ui/Layout.h"
#include "ui/Text.h"

class StaminaBar;

// The card of the player who was at the ball last. Each player's card is filled once, and then only shown or not.
class PlayerOverView : public Component {
public:
    Ref<Group> Prepare(const PlayerMatch& player, bool isUsers);  // so that his pictures are there in time
    void SetDataPlayer(const PlayerMatch& player, bool isUsers);

private:
    Template cardPlayer;
    Ref<Object> objCards;
    Ref<Group> shown;
    Ref<Image> imgTeam;
    Ref<Text> tmpPlayerName;
    Ref<StaminaBar> stamina;
    std::map<std::tuple<bool, int, int>, Ref<Group>> cards;  // by side, id and rating
    REFLECTED
};
