/*
 * Keeps one notice at a time, whose timed routine fades it out and deactivates it.
 */
#include "shell/widgets/FadingNotices.h"

#include "motion/Tween.h"

COMPONENT(FadingNotices, Component)

void FadingNotices::Show(Ref<Object> notice) {
    // The earlier routine works on `shown` too, so left running it would hide the new notice
    // early.
    Hide();
    shown = notice;
    shown->SetActive(true);
    Tween::Fade(shown, 1, 0.5).From(0);
    deactivationRoutine = DeactivateNotPopup();
}

void FadingNotices::Hide() {
    deactivationRoutine.Stop();
    if (shown) shown->SetActive(false);
}

Routine FadingNotices::DeactivateNotPopup() {
    co_await Seconds{1.5};
    Tween::Fade(shown, 0, 0.5);
    co_await Seconds{0.5};
    shown->SetActive(false);
}
