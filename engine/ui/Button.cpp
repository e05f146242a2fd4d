#include "ui/Button.h"

#include "scene/Frame.h"

COMPONENT(Button, Widget, OPTIONAL(click, press, release, responsive))

void Button::Click() {
    if (!responsive) return;
    click.Raise();
    onClick.Raise();
}

// Never smaller than a finger.
Box Button::TouchArea() {
    constexpr float least = 88;
    const Box box = rect().Bounds();
    const Vec2 more{std::max(0.0f, least - box.size.x), std::max(0.0f, least - box.size.y)};
    return {box.corner - more * 0.5f, box.size + more};
}

void Button::OnPress(const Touch&) {
    if (!responsive) return;
    pressed = true;
    PressChanged();
    press.Raise();
}

void Button::OnRelease(const Touch&) {
    if (!std::exchange(pressed, false)) return;
    PressChanged();
    release.Raise();
}
