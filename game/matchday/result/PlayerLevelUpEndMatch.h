// One player after a match: his level, and the bar of his experience before and after.
#pragma once
#include "ui/Image.h"
#include "ui/Text.h"

class PlayerCardPitchHome;
struct PlayerLevelUpInformation;

class PlayerLevelUpEndMatch : public Component {
public:
    void SetUi(const PlayerLevelUpInformation& info, float timeDelay);  // fades in after the delay

private:
    Ref<PlayerCardPitchHome> playerCardPitchHome;
    Ref<Text> namePlayerText, levelText, bonusText, totalExpText;
    Ref<Image> currentExpSlider, increaseExpSlider;
    std::vector<Ref<Object>> levelUpMarks;
    REFLECTED
};
