// One skill: its value, what the next level adds, and both as a bar.
#pragma once
#include "motion/Tween.h"
#include "ui/Image.h"
#include "ui/Text.h"

class InforTacticItem : public Component {
public:
    void SetValue(int current, int gain);  // a gain is reported to the ability tab
    void PlayAnim();                       // the gain flies off

    Ref<Text> txtName;

private:
    void SetImgField(int current, int gain);

    Ref<Text> txtCurrentValue, txtValueAdd;
    Ref<Image> imgWhite, imgGreen;
    int valueAdd = 0;
    Tween flight;
    REFLECTED
};
