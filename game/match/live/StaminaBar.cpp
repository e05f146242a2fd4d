#include "match/live/StaminaBar.h"

COMPONENT(StaminaBar, Component, FIELDS(imgStamina))

void StaminaBar::Show(float share) {
    if (std::exchange(shown, share) == share) return;
    imgStamina->SetLook(share > 0.75f ? "barLime" : share > 0.3f ? "barSun" : "barRed");
    imgStamina->SetFill(share);
}
