// Explains what a team role does for the team at a level: cash, condition or team spirit.
#pragma once
#include "ui/Image.h"
#include "ui/Text.h"

class PlayerFormation;

class PopupEffectPanel : public Component {
public:
    // Where the bubble stands is a place on the canvas; z isn't used.
    void SetInfo(int idx, int value, float x, float y, float z);
    void SetInfoPrepare(int idx, int value, float x, float y, float z) { SetInfo(idx, value, x, y, z); }
    // Beside the summary of a line-up. The player who brings the effect may be added afterwards.
    void SetInfoGamePlan(int idx, int value);
    void SetInfoGamePlanMatch(int idx, int value) { SetInfoGamePlan(idx, value); }
    void ShowHolder(const PlayerFormation& player, bool isCaptain);

private:
    bool ShowPicture(int idx);  // false for a number that is no effect
    void ShowTexts(int idx, int value);
    void Place(int idx);
    Object& Bubble() const { return *object().Child(0); }

    std::vector<Picture> spEffect;
    Ref<Image> imgEffect;
    Ref<Text> tmpTitle, tmpLevel, tmpInfo;
    Ref<class PlayerFormationScript> playerCaptain;
    REFLECTED
};
