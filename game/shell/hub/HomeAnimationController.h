#pragma once
#include "scene/Component.h"

class Animator;

// Plays a state of an animation again and again, with a pause between.
class HomeAnimationController : public Component {
protected:
    void OnStart() override;
    void OnUpdate() override;

private:
    Ref<Animator> animator;
    std::string animationName;
    float delay = 0, restTimer = 0;  // seconds
    REFLECTED
};
