/*
 * Three entrances that share one rule: BaseScreen::OnAnimationIn is called when the movement is
 * over, not when it starts.
 */
#include "shell/older/AnimatedScreens.h"

#include "base/Random.h"
#include "motion/Tween.h"

COMPONENT(AnimatorScreen, BaseScreen, FIELDS(animator) OPTIONAL(animationIn))
COMPONENT(SimpleTweenScreen, BaseScreen)
COMPONENT(TweenedScreen, BaseScreen)

Routine AnimatorScreen::Play() {
    animator->Play(animationIn);
    co_await NextFrame{};
    co_await Seconds{animator->Length()};
    BaseScreen::OnAnimationIn();
}

void SimpleTweenScreen::OnAnimationIn() {
    Tween::Scale(object(), 1, 0.5).From(0).Ease(Ease::OutBack).Always([this] { BaseScreen::OnAnimationIn(); });
}

Routine TweenedScreen::Grow() {
    if (canvasGroup) canvasGroup->SetOpacity(1);
    // The end of the slowest part: a delay of 0.1 with 0.4 seconds of growth ends at 0.5. The
    // screen waits for that one, or for 0 seconds if it has no children.
    double longest = 0;
    for (const auto& child : object().Children()) {
        const double delay = Random("screens").Between(0.0f, 0.15f), seconds = Random("screens").Between(0.25f, 0.45f);
        Tween::Scale(*child, 1, seconds).From(0).Ease(Ease::OutBack).Delay(delay);
        longest = std::max(longest, delay + seconds);
    }
    co_await Seconds{longest};
    BaseScreen::OnAnimationIn();
}
