#pragma once
#include "motion/Ease.h"
#include "scene/Routine.h"

// A panel's entrance. Its place is where its anchors are.
class IAnimationUxImpl : public Component {
public:
    enum EAnimUx { Left, Right, Top, Bottom, Mid };
    void PlayAnimation();
    void AnimFadeLeft();
    void AnimFadeRight();
    void AnimFadeTop();
    void AnimFadeBottom();
    Routine AnimFadeMid();

private:
    void Enter(Vec2 from, Ease ease);
    EAnimUx eAnimUx = Left;
    float fadeTime = 1;
    REFLECTED
};
