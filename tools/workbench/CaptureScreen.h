// The key P takes a picture of the screen, unless a text is being written.
#pragma once
#include "scene/Component.h"

class CaptureScreen : public Component {
    void OnUpdate() override;
    bool wasPressed = false;
    REFLECTED
};
