// The market's countdowns by the device's clock. Each stands on a Text with a Countdown, whose format gives the words before the time.
#pragma once
#include "scene/Component.h"

// Draws the live list anew every six hours.
class LifeTransferForTransferLive8 : public Component {
public:
    void SetDataTimer();
    void ResetTimer();

private:
    void OnStart() override;
    void OnQuit() override;

    bool countsFromQuit = false;
    REFLECTED
};

// Lets the scout's finds go after four hours.
class LifeTransferScouting : public Component {
public:
    void SetDataTimer();
    void ResetClick();

private:
    void OnStart() override;
    REFLECTED
};
