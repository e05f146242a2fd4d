// The day's reward track: five steps, and the reward of the chosen one.
#pragma once
#include "events/quiz/QuizProgress.h"
#include "events/quiz/panels/QuizPanel.h"
#include "ui/Image.h"
#include "ui/Text.h"

class ButtonSwitch;
class CountBar;
class RewardCells;

// A step's marker on the track.
class ItemRewardPoint : public Component {
public:
    void Show(int answers, QuizProgress::StepState state);
    void SetStateTick(bool state) { tickObject->SetActive(state); }

private:
    Ref<Image> pointImage;
    Ref<Text> pointText;
    Ref<Object> effectObject, completedImage, tickObject;
    REFLECTED
};

class QuestionProgressPanel : public QuizPanel {
public:
    void SetUiOnOpen(int index);
    void OnClickPoint(int index);
    void Claim();

private:
    std::vector<Ref<ItemRewardPoint>> listItemRewardPoints;
    Ref<RewardCells> listItemRewards;
    Ref<CountBar> progressSlider;
    Ref<ButtonSwitch> claimButton;
    Ref<Text> progressText, stepText;
    int chosen = 0;
    REFLECTED
};
