/*
 * Shows tutorial popups and feature announcements with timed fades. The ActiveTutorial routines
 * differ only in what they wait for and whether the popup slides; they all end in ActiveWithFade,
 * which turns the popup on and fades it in from nothing.
 */
#include "onboarding/older/TutorialImpl.h"

#include "motion/Tween.h"

COMPONENT(TutorialImpl, Component, OPTIONAL(LOR) HANDLERS(ActiveTutorial, ActiveWithFade, CloseTutorial))
COMPONENT(UnlockFeature, Component, FIELDS(objName, objTap) OPTIONAL(objUnlock) HANDLERS(ActiveUnlock))
COMPONENT(ActiveTutButton, Component, FIELDS(objArrow, objFr) HANDLERS(ActiveTut, DeActiveTut))

static constexpr double moment = 0.25;

static void FadeIn(const Ref<Object>& shown, double seconds) {
    shown->SetActive(true);
    Tween::Fade(shown, 1, seconds).From(0);
}

void TutorialImpl::ActiveWithFade(Ref<Object> currentPopup, bool trans) {
    // The slide ends at {0, 0} and starts 150 to the right with LOR, else 150 to the left. It
    // lasts longer than the fade, so the popup is fully visible before it comes to rest.
    if (trans) Tween::Move(currentPopup, {0, 0}, 0.5).From(Vec2{LOR ? 150.0f : -150.0f, 0}).Ease(Ease::OutQuint);
    FadeIn(currentPopup, 0.35);
}

Routine TutorialImpl::ActiveTutorial(Ref<Object> currentPopup) {
    co_await Seconds{moment};
    ActiveWithFade(currentPopup);
}

Routine TutorialImpl::ActiveTutorial(Ref<Object> currentPopup, float timeTut) {
    co_await Seconds{timeTut};
    ActiveWithFade(currentPopup, true);
}

Routine TutorialImpl::ActiveTutorial(Ref<Object> currentPopup, Ref<Object> imgArrOrText, float time) {
    DeActiveWithFade(currentPopup);
    co_await Seconds{time};
    ActiveWithFade(imgArrOrText);
}

Routine TutorialImpl::ActiveTutorialFade(Ref<Object> currentPopup, Ref<Object> imgArrOrText, float timeTut, float time) {
    co_await Seconds{timeTut};
    ActiveWithFade(currentPopup, true);
    co_await Seconds{time};
    ActiveWithFade(imgArrOrText);
}

void UnlockFeature::ActiveUnlock() {
    // An inactive announcer does nothing at all, so the call isn't kept for later.
    if (IsActive()) Announce();
}

Routine UnlockFeature::Announce() {
    const std::vector<Ref<Object>> pieces{objUnlock, objName, objTap};
    for (const auto& piece : pieces) {
        // The picture is optional. It is skipped before the wait, so a missing one costs no delay
        // and the name comes after the first 0.25 seconds.
        if (!piece) continue;
        co_await Seconds{moment};
        FadeIn(piece, 0.5);
    }
}

void ActiveTutButton::Mark(bool isOn) {
    objArrow->SetActive(isOn);
    objFr->SetActive(isOn);
}
