#pragma once
#include "scene/Component.h"

class Countdown;

// The time that is left of the cup period.
class LifeCountForLiveExhibition : public Component {
public:
    void SetDataTimer();

private:
    Ref<Countdown> timeCountRemaining;
    REFLECTED
};
