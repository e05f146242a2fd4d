/*
 * Shows two strengths side by side and marks by colour and arrow whether the proposed one is
 * higher or lower.
 */
#include "gameplan/screen/SwitchPanel.h"

#include "base/Numbers.h"

COMPONENT(SwitchPanel, Component, FIELDS(tmpCurrentPower, tmpCalculatorPower, imgArrow))

void SwitchPanel::SetPower(int currentPower, int proposed) {
    constexpr Color higher{142, 255, 81}, lower{255, 97, 97}, same{255, 246, 227};
    tmpCurrentPower->SetText(N0(currentPower));
    tmpCalculatorPower->SetText(N0(proposed));
    tmpCalculatorPower->SetColor(proposed > currentPower ? higher : proposed < currentPower ? lower : same);
    // A tie picks the down arrow here, which the next line then hides.
    imgArrow->SetPicture(proposed > currentPower ? "icons/arrow-up" : "icons/arrow-down");
    imgArrow->object().SetActive(proposed != currentPower);
}
