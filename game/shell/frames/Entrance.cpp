/*
 * Keeps an object transparent from OnEnable until it may be seen, then lets Enter bring it in;
 * OnDisable lets Exit leave an image of it behind. Subclasses replace those two and keep the
 * waiting.
 */
#include "shell/frames/Entrance.h"

#include "motion/Tween.h"
#include "shell/screens/ScreenManager.h"
#include "ui/Afterimage.h"
#include "ui/Touch.h"

COMPONENT(Entrance, Component)

void Entrance::OnEnable() {
    entered = false;
    Find<Group>()->SetOpacity(0);
    EnterWhenFilled();
}

Routine Entrance::EnterWhenFilled() {
    // A screen exists from the request on, and gets its data when its turn comes.
    const auto screen = object().Parent()->Find<ScreenManager>() ? Find<BaseScreen>() : nullptr;
    // Only a screen directly under the ScreenManager waits; anything else enters at once.
    while (screen && !screen->IsShowing) {
        Touches::Swallow();
        co_await NextFrame{};
    }
    Touches::Swallow();
    entered = true;
    Enter();
}

void Entrance::OnDisable() {
    // What was never seen, or has already faded out, leaves no afterimage.
    if (!entered || Find<Group>()->Opacity() <= 0) return;
    Touches::Swallow();
    Exit();
}

void Entrance::Enter() { Tween::Fade(Find<Group>(), 1, 0.22).Ease(Ease::OutCubic); }
void Entrance::Exit() { Afterimage::Leave(object(), 0.12, Ease::Linear); }
