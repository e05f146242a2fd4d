#pragma once
#include "scene/Component.h"

// On a button for developers: only debug builds have it.
class DebugOnly : public Component {
    void OnCreate() override;
    REFLECTED
};
