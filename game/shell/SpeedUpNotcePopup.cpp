/*
 * Shows a line of text either still or rising; each way has a routine that waits, restores the
 * opacity and hides the object.
 */
#include "shell/SpeedUpNotcePopup.h"

#include "motion/Tween.h"

COMPONENT(SpeedUpNotcePopup, Component, FIELDS(tmpNotice, objBox, objNotice) HANDLERS(OnClickSpeedUpButton, OnClickShowScale, SetDefault))

void SpeedUpNotcePopup::OnClickSpeedUpButton(const std::string& description) {
    tmpNotice->SetText(description);
    Show();
}
void SpeedUpNotcePopup::OnClickShowScale(const std::string& description) {
    tmpNotice->SetText(description);
    ShowRising();
}
void SpeedUpNotcePopup::SetDefault() {
    objNotice->SetOpacity(1);
    objBox->SetOpacity(1);
}

// A second notice doesn't stop the first one's routine: the toast hides one second after the first call.
Routine SpeedUpNotcePopup::Show() {
    co_await Seconds{1};
    SetDefault();
    object().SetActive(false);
}

Routine SpeedUpNotcePopup::ShowRising() {
    objBox->rect().SetLocalPosition({0, -200});
    objBox->rect().SetScale(0.8f);
    // The move takes 1 second, but the object is hidden after 0.8 + 0.15 = 0.95, so the box never
    // quite reaches its goal.
    Tween::Move(objBox, {0, 100}, 1);
    Tween::Scale(objBox, 1, 0.8);
    co_await Seconds{0.8};
    Tween::Fade(objBox, 0, 0.1);
    co_await Seconds{0.15};
    // The fade left the box at opacity 0; without this the next notice would be invisible.
    SetDefault();
    object().SetActive(false);
}
