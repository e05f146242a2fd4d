#include "gameplan/screen/SwitchPanel.h"

#include "base/Numbers.h"

COMPONENT(SwitchPanel, Component, FIELDS(tmpCurrentPower, tmpCalculatorPower, imgArrow))

void SwitchPanel::SetPower(int currentPower, int proposed) {
    const bool isHigher = proposed > currentPower;
    tmpCurrentPower->SetText(N0(currentPower));
    tmpCalculatorPower->SetText(N0(proposed));
    tmpCalculatorPower->SetColor(isHigher ? Color{142, 255, 81} : Color{255, 97, 97});
    imgArrow->SetPicture(isHigher ? "icons/arrow-up" : "icons/arrow-down");
}
