#pragma once
#include "ui/Image.h"

// Green, amber or red, by what is left.
class StaminaBar : public Component {
public:
    void Show(float share);

private:
    Ref<Image> imgStamina;
    float shown = -1;
    REFLECTED
};
