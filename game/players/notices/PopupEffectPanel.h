// Explains what a team role does for the team at a level: cash, condition or team spirit.
#pragma once
#include "ui/Image.h"
#include "ui/Text.h"

class PopupEffectPanel : public Component {
public:
    // Where the bubble stands is a place on the canvas; z isn't used.
    void SetInfo(int idx, int value, float x, float y, float z);
    void SetInfoPrepare(int idx, int value, float x, float y, float z) { SetInfo(idx, value, x, y, z); }
    // On the game plan and in a match it also shows the player who has the effect.
    void SetInfoGamePlan(int idx, int value);
    void SetInfoGamePlanMatch(int idx, int value);

private:
    bool ShowPicture(int idx);  // false for a number that is no effect
    void ShowTexts(int idx, int value);
    void Place(int idx);
    Object& Bubble() const { return *object().Child(0); }

    std::vector<Picture> spEffect;
    Ref<Image> imgEffect;
    Ref<Text> tmpTitle, tmpLevel, tmpInfo;
    REFLECTED
};
