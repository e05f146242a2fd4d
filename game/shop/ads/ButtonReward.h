#pragma once
#include "scene/Component.h"

// The hub's button for rewards from advertisements.
class ButtonReward : public Component {
    void OnCreate() override;
    REFLECTED
};
