// Ready-made ways for a screen to come in; a layout names one as its component. A screen is destroyed in the frame that
// hides it, so none has a way to go.
#pragma once
#include "motion/Animator.h"
#include "scene/Routine.h"
#include "shell/screens/BaseScreen.h"

// Plays a state of its animator.
class AnimatorScreen : public BaseScreen {
public:
    void OnAnimationIn() override { Play(); }

private:
    Routine Play();
    std::string animationIn;
    Ref<Animator> animator;
    REFLECTED
};

// Grows as a whole.
class SimpleTweenScreen : public BaseScreen {
public:
    void OnAnimationIn() override;
    REFLECTED
};

// Its parts grow, each in its own time.
class TweenedScreen : public BaseScreen {
public:
    void OnAnimationIn() override { Grow(); }

private:
    Routine Grow();
    REFLECTED
};
