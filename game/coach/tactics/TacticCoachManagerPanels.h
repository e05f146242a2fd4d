// The six tactics with the club's level in each and how well the squad suits it. They are raised on the club's ground.
#pragma once
#include "ui/Image.h"
#include "ui/Text.h"

class RightTacticCoachManagerPanel : public Component {
public:
    void SetUi(int indexChosen, int level, int tacticalValue);
    void OnOpenTrainingScreen();

private:
    Ref<Image> pitchImage;
    Ref<Text> progressText, descriptionText, nameAttributeText, levelText, currentValueText, nextValueText;
    std::vector<Ref<Object>> listNextLevel;  // hidden at the top
    REFLECTED
};

class MiddleTacticCoachManagerPanel : public Component {
public:
    void OnOpenPanel();  // on the first tactic
    void Refresh();      // on the same one
    void SetUi(int indexChosen);

private:
    std::vector<Ref<class TacticalTrainingitem>> listButtonSelectTactics;
    Ref<RightTacticCoachManagerPanel> rightTacticCoachManagerPanel;
    std::array<int, 6> listTactical{};
    int chosen = 0;
    REFLECTED
};
