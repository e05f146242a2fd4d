#pragma once
#include "motion/Ease.h"
#include "scene/Routine.h"
#include "state/common/EnumManager.h"

// A panel's entrance. Its place is where its anchors are.
class IAnimationUxImpl : public Component {
public:
    void PlayAnimation();
    void AnimFadeLeft();
    void AnimFadeRight();
    void AnimFadeTop();
    void AnimFadeBottom();
    Routine AnimFadeMid();

private:
    void Enter(Vec2 from, Ease ease);
    EnumManager::EAnimUx eAnimUx = EnumManager::EAnimUx::Left;
    float fadeTime = 1;
    REFLECTED
};
