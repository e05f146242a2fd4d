#include "ui/BackKey.h"

#include "ui/Button.h"

COMPONENT(BackKey, Component)

// A button that fills the screen lies around what it closes, so the corners are tried too.
static bool CanBePressed(const Object& button) {
    const Box box = button.rect.Bounds();
    return std::ranges::any_of(std::array{Vec2{0.5f, 0.5f}, Vec2{0.01f, 0.01f}, Vec2{0.99f, 0.99f}}, [&](Vec2 share) {
        return Touches::HitTest(button.rect.World().Apply(box.corner + box.size * share)) == &button;
    });
}

static void PressTopmost() {
    std::vector<Ref<BackKey>> marked;
    Object::Root().FindAll(marked);
    for (auto mark = marked.rbegin(); mark != marked.rend(); ++mark)
        if ((*mark)->IsActive() && CanBePressed((*mark)->object())) return FindOn<Button>((*mark)->object())->Click();
}
static const Subscription listens = Touches::onBack.Add(PressTopmost);
