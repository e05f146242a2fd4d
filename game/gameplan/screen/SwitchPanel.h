// The collective strength as it is beside that of a proposed line-up.
#pragma once
#include "ui/Image.h"
#include "ui/Text.h"

class SwitchPanel : public Component {
public:
    void SetPower(int currentPower, int proposed);

private:
    Ref<Text> tmpCurrentPower, tmpCalculatorPower;
    Ref<Image> imgArrow;
    REFLECTED
};
