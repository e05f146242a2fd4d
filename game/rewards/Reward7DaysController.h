#pragma once
#include "scene/Component.h"

// The panel of the seven-day login event.
class Reward7DaysController : public Component {
public:
    void OnLoadReward();
    REFLECTED
};
