// The level of a pass, the experience towards the next one, and the time that its season has left.
#pragma once
#include "base/time/DateTime.h"
#include "passes/PassStrip.h"
#include "ui/Text.h"

class PassLevelPanel : public Component {
public:
    void Show(const PassStrip& strip, const std::string& timeLeft);
    void Show(const PassStrip& strip, TimeSpan left);

private:
    void ShowLevel(const PassStrip& strip);

    Ref<Text> currentLevelText, nextLevelText;
    Ref<class Countdown> seasonTimeText;
    Ref<class CountBar> expSlider;
    REFLECTED
};
