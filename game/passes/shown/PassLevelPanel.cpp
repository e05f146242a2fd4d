/*
 * Writes a pass's level, experience and remaining time, the last either as finished text or as a
 * running countdown.
 */
#include "passes/shown/PassLevelPanel.h"

#include "base/Texts.h"
#include "shell/frames/CountBar.h"
#include "shell/widgets/Countdown.h"

COMPONENT(PassLevelPanel, Component, FIELDS(currentLevelText, nextLevelText, seasonTimeText, expSlider))

void PassLevelPanel::Show(const PassStrip& strip, const std::string& timeLeft) {
    ShowLevel(strip);
    seasonTimeText->Find<Text>()->SetText(timeLeft);
}

void PassLevelPanel::Show(const PassStrip& strip, TimeSpan left) {
    ShowLevel(strip);
    seasonTimeText->StartIn(left);
}

void PassLevelPanel::ShowLevel(const PassStrip& strip) {
    currentLevelText->SetText(Texts::Format("Lv {0}", strip.level));
    nextLevelText->SetText(strip.IsAtTop() ? Texts::Find("Max") : Texts::Format("Lv {0}", strip.level + 1));
    // At the top the bar is set to its own maximum and shows full, whatever experience is left
    // over; below it, 30 of 120 fills a quarter.
    expSlider->Set(strip.IsAtTop() ? strip.expOfLevel : strip.exp, strip.expOfLevel);
}
