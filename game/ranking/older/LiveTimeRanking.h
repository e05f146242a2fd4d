// Counts down six hours again and again, by the device's clock. Each run of the game goes on from the moment the last one ended.
#pragma once
#include "scene/Component.h"

class Countdown;

class LiveTimeRanking : public Component {
public:
    void ResetTimer();

private:
    void OnStart() override { SetDataTimer(); }
    void OnQuit() override { ResetTimer(); }
    void SetDataTimer();
    Ref<Countdown> timeCountRemaining;
    REFLECTED
};
