#pragma once
#include "scene/Component.h"

// The look of the speed button. The speed itself is the clock's; one tap flips both.
class SpeedUpButtonVisual : public Component {
public:
    void ClickSpeedButton();

private:
    bool isDouble = false;
    REFLECTED
};
