#pragma once
#include "ui/Text.h"

// The seconds until the second half begins by itself. It stands on their text.
class TimeToSecondHalf : public Component {
public:
    Event<> eventNext2Nd;
    void Continue() { object().SetActive(false); }  // the user takes his time

private:
    void OnUpdate() override;
    double _time = 15;
    REFLECTED
};

// The popup of half-time.
class BreakTimeScreen : public Component {
public:
    void OnOpenGamePlan();
    void OnCloseBreakTimePopup();

private:
    Ref<TimeToSecondHalf> timeToSecondHalf;
    REFLECTED
};
