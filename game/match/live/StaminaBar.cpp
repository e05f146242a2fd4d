/*
 * Colours and fills an image by a share, unless that share is already shown.
 */
#include "match/live/StaminaBar.h"

#include "ui/layout/Theme.h"

COMPONENT(StaminaBar, Component, FIELDS(imgStamina))

void StaminaBar::Show(float share) {
    if (std::exchange(shown, share) == share) return;
    // Exactly 0.75 is still amber, and exactly 0.3 is red.
    imgStamina->SetColor(Theme::ReadColor(share > 0.75f ? "#A9E688" : share > 0.3f ? "sun" : "#FF6A55"));
    imgStamina->SetFill(share);
}
