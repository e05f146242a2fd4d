#pragma once
#include "scene/Component.h"

// Turns its object clockwise for good.
class MissionTweeningRotate : public Component {
    void OnStart() override;
    float rotationSpeed = 5;  // seconds for one turn
    REFLECTED
};
