/*
 * Looks its step up again only when the number from Dots::Asked() differs from the one it
 * remembers.
 */
#include "shell/widgets/Dot.h"

#include "motion/Tween.h"
#include "shell/screens/ScreenButton.h"
#include "shell/screens/ScreenManager.h"
#include "state/session/Dots.h"

COMPONENT(Dot, Component, FIELDS(mark) OPTIONAL(step))

void Dot::OnCreate() {
    // A step given in the layout goes before the screen of the button around it.
    if (const auto button = object().FindAbove<ScreenButton>(); step.empty() && button) step = button->Screen();
    Ask(step);
}

void Dot::Ask(const std::string& of) {
    step = of;
    mark->name = "dot:" + step;
    asked = -1;
}

void Dot::OnEnable() {
    screen = object().FindAbove<BaseScreen>();
    asked = -1;
}

// Outside a screen, or without a manager, the dot counts as seen.
bool Dot::IsSeen() const { return !screen || !ScreenManager::Instance || ScreenManager::Instance->Current() == screen; }

void Dot::OnUpdate() {
    if (asked == Dots::Asked() || !IsSeen()) return;
    asked = Dots::Asked();
    const bool isLit = Dots::IsLit(step);
    // Stands before SetActive, as it must see whether the mark was hidden: a dot already lit
    // doesn't pop again.
    if (isLit && !mark->IsActive()) Tween::Scale(mark, 1, 0.22).From(0).Ease(Ease::OutBack);
    mark->SetActive(isLit);
}
