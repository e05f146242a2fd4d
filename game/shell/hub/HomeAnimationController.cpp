/*
 * Plays the named state at the start and then again each time the countdown of delay seconds has
 * run out.
 */
#include "shell/hub/HomeAnimationController.h"

#include "motion/Animator.h"
#include "scene/Frame.h"
#include "scene/Sight.h"

COMPONENT(HomeAnimationController, Component, FIELDS(animator, animationName) OPTIONAL(delay))

void HomeAnimationController::OnStart() { animator->Play(animationName); }

void HomeAnimationController::OnUpdate() {
    if (restTimer > 0) {
        restTimer -= static_cast<float>(Frame::Delta());
        return;
    }
    if (!Sight::IsDimmed(object())) animator->Play(animationName);
    // The pause starts anew even if a dimmed object skipped its turn.
    restTimer = delay;
}
