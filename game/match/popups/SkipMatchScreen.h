#pragma once
#include "ui/Text.h"

class ButtonSwitch;

// Offers to skip the rest of the match.
class SkipMatchScreen : public Component {
public:
    static bool MaySkip(int minute) { return minute >= 30 && minute < 85; }
    void SkipMatchEvent();

private:
    void OnEnable() override;
    Ref<ButtonSwitch> buttonSkipMatch;
    Ref<Text> lblHint;
    REFLECTED
};
