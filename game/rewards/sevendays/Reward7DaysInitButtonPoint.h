// The row of the event's eight points, and the way between them.
#pragma once
#include "ui/Image.h"
#include "ui/Text.h"

class Animator;

class Reard7DaysButtonElement : public Component {
public:
    static std::string CaptionOf(int index);  // "Day 3", "Special"
    void Show(int index, bool isCurrent);
    void SetChosen(bool isChosen) { chosenImage->SetActive(isChosen); }

private:
    Ref<Image> iconImage;
    Ref<Object> chosenImage, doneMark;
    Ref<Text> dayText;
    Ref<Animator> animator;
    REFLECTED
};

class Reward7DaysInitButtonPoint : public Component {
public:
    Event<int> onClickPoint;

    void InitRewardButtonByStepPoint(int stepPoint);
    void NextStepReward(int stepPoint);  // it was just claimed: the way to the next one fills
    void Choose(int index);

private:
    void OnCreate() override;

    std::vector<Ref<Reard7DaysButtonElement>> listReward7DaysButtonElement;
    std::vector<Ref<Image>> listImageFill;
    REFLECTED
};
