// The scout is on his way: the time until he is back, and the two ways to cut it.
#pragma once
#include "scene/Component.h"

class ScoutingLive : public Component {
public:
    void DecreaseTimeBy4Hours();

private:
    void OnCreate() override;
    void OnEnable() override { SetDataTimer(); }
    void SetDataTimer();

    Ref<class Countdown> timeCountRemaining;
    Ref<class IButtonToFinanceImpl> btnScoutingEndTime;
    Ref<Object> btnSubtrac4h;
    REFLECTED
};
