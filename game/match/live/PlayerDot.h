#pragma once
#include "data/lineup/LineUp.h"
#include "ui/Image.h"
#include "ui/Text.h"

class Rehearsed;
class StaminaBar;

// A player on the pitch. Only the user's have a stamina bar, only the one on the ball shows his name.
class PlayerDot : public Component {
public:
    PlayerMatch player;
    void SetDataDot(const PlayerMatch& shown, bool isUsers, bool isGoalKeeper);
    void ShowStamina();
    void SetOnBall(bool value);

private:
    void OnUpdate() override;
    Ref<Image> dotImage, imgFace;
    Ref<Text> tmpPlayerName;
    Ref<StaminaBar> stamina;
    Ref<Rehearsed> onBall;
    Ref<Object> objName;
    REFLECTED
};
