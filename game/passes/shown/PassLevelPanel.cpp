#include "passes/shown/PassLevelPanel.h"

#include "base/Texts.h"
#include "shell/frames/CountBar.h"

COMPONENT(PassLevelPanel, Component, FIELDS(currentLevelText, nextLevelText, seasonTimeText, expSlider))

void PassLevelPanel::Show(const PassStrip& strip, const std::string& timeLeft) {
    currentLevelText->SetText(Texts::Format("Lv {0}", strip.level));
    nextLevelText->SetText(strip.IsAtTop() ? Texts::Find("Max") : Texts::Format("Lv {0}", strip.level + 1));
    expSlider->Set(strip.IsAtTop() ? strip.expOfLevel : strip.exp, strip.expOfLevel);
    seasonTimeText->SetText(timeLeft);
}

void PassLevelPanel::Show(const PassStrip& strip, TimeSpan left) {
    Show(strip, Texts::Format("Ends in {0}d {1}h", left.Days(), left.Hours()));
}
