#include "shell/hub/HomeAnimationController.h"

#include "motion/Animator.h"
#include "scene/Frame.h"

COMPONENT(HomeAnimationController, Component, FIELDS(animator, animationName) OPTIONAL(delay))

void HomeAnimationController::OnStart() { animator->Play(animationName); }

void HomeAnimationController::OnUpdate() {
    if (restTimer > 0) {
        restTimer -= static_cast<float>(Frame::Delta());
        return;
    }
    animator->Play(animationName);
    restTimer = delay;
}
