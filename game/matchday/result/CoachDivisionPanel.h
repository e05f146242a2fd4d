// What a match did for the coach: his experience, and the way to the next division.
#pragma once
#include "coach/CoachDivision.h"
#include "ui/Image.h"
#include "ui/Text.h"

class CoachDivisionPanel : public Component {
public:
    void Show(const CoachDivision::Step& step);

private:
    Ref<Object> caption, promoted;          // above his division
    Ref<Object> objTomes;                   // beside a new level
    std::vector<Ref<Object>> nextDivision;  // all that is said of it
    Ref<Text> txtTomes, currentLevelText, increaseExpText, currentExpText, currentDivisionNameText, nextDivisionNameText;
    Ref<Image> expSliderNotIncrease, expSliderIncrease, currentDivisionImage, nextDivisionImage;
    REFLECTED
};
