/*
 * On the back event, collects the BackKey marks of the whole tree and tries them from the last, as
 * later objects are drawn on top. The first whose object can be pressed gets the click, and the
 * search ends there.
 */
#include "ui/BackKey.h"

#include "ui/Button.h"

COMPONENT(BackKey, Component)

static void PressTopmost() {
    std::vector<Ref<BackKey>> marked;
    Object::Root().FindAll(marked);
    for (auto mark = marked.rbegin(); mark != marked.rend(); ++mark)
        if ((*mark)->IsActive() && Touches::CanPress((*mark)->object())) return FindOn<Button>((*mark)->object())->Click();
}

void BackKey::OnEnable() {
    constexpr double betweenTwoTaps = 0.27;
    Touches::Swallow(betweenTwoTaps);
}

static const Subscription listens = Touches::onBack.Add(PressTopmost);
