/*
 * Brings a panel in by sliding it to its anchored place while it fades from 0 to 1. PlayAnimation
 * picks the way from eAnimUx, and each way ends in Enter with its own starting offset and easing.
 */
#include "gameplan/IAnimationUxImpl.h"

#include "motion/Tween.h"
#include "ui/Group.h"

COMPONENT(IAnimationUxImpl, Component, OPTIONAL(eAnimUx, fadeTime))

void IAnimationUxImpl::PlayAnimation() {
    if (eAnimUx == EnumManager::EAnimUx::Mid) return void(AnimFadeMid());
    // Indexed by the value of eAnimUx, so the order must match the enum. Mid has no entry and is
    // handled before.
    static constexpr void (IAnimationUxImpl::*ways[])() = {&IAnimationUxImpl::AnimFadeLeft, &IAnimationUxImpl::AnimFadeRight,
                                                           &IAnimationUxImpl::AnimFadeTop, &IAnimationUxImpl::AnimFadeBottom};
    const auto way = ways[static_cast<int>(eAnimUx)];  // indexed inside the call, the bounds sanitizer of GCC 12 misreads it
    (this->*way)();
}

void IAnimationUxImpl::AnimFadeLeft() { Enter({5550, 0}, Ease::OutQuint); }
void IAnimationUxImpl::AnimFadeRight() { Enter({-5550, 0}, Ease::OutQuint); }
void IAnimationUxImpl::AnimFadeTop() { Enter({0, 5500}, Ease::OutCubic); }
void IAnimationUxImpl::AnimFadeBottom() { Enter({0, -5000}, Ease::OutCubic); }

Routine IAnimationUxImpl::AnimFadeMid() {
    co_await Seconds{0.75};
    // With no offset only the fade is visible.
    Enter({0, 0}, Ease::OutQuint);
}

void IAnimationUxImpl::Enter(Vec2 from, Ease ease) {
    rect().SetLocalPosition(from);
    Tween::Move(*this, {0, 0}, fadeTime).Ease(ease);
    Tween::Fade(Find<Group>(), 1, fadeTime).From(0);
}
