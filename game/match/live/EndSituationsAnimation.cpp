/*
 * Slides the window off to one corner, holds the logo for a second, brings the window back from
 * the opposite corner and then switches its own object off.
 */
#include "match/live/EndSituationsAnimation.h"

#include "motion/Tween.h"

COMPONENT(EndSituationsAnimation, Component, FIELDS(unMaskRectTransform, logoRectTransform, objLogo, cover))

void EndSituationsAnimation::StartOnEnable() {
    object().SetActive(false);
    object().SetActive(true);
    cover->SetTarget(unMaskRectTransform);
    Wipe();
}

Routine EndSituationsAnimation::Wipe() {
    const Vec2 screen = Object::Root().rect.Size();
    const float diagonal = std::floor(std::hypot(screen.x, screen.y)) + 600;  // wide phones show more than the canvas
    // Far enough for the square to just clear a centred screen: at 1280 by 720 its side is 1468 +
    // 600 = 2068 and x is 1674, so its left edge stands at 1674 - 1034 = 640.
    const Vec2 away{(screen.x + diagonal) / 2, -(screen.y + diagonal) / 2};
    unMaskRectTransform->rect.SetSize({diagonal, diagonal});
    Tween::Scale(logoRectTransform, 0.6f, 1.75).From(1.0f);
    Tween::Fade(objLogo, 1, 0.15).From(0.0f).Delay(0.22);
    auto out = Tween::Move(unMaskRectTransform, away, 0.5).From(Vec2{});
    co_await out;
    co_await RealSeconds{1};
    Tween::Fade(objLogo, 0, 0.1);
    auto back = Tween::Move(unMaskRectTransform, {}, 0.45).From(away * -1);
    co_await back;
    object().SetActive(false);
}
