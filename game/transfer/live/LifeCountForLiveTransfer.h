// Counts down to 10 or 22 o'clock, and then has the live list drawn anew.
#pragma once
#include "scene/Component.h"

class LifeCountForLiveTransfer : public Component {
    void OnStart() override;
    void OnUpdate() override;

    Ref<class Countdown> timeCountRemaining;
    Ref<class Image> imgClub;
    REFLECTED
};
