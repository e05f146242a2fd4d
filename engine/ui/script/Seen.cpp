/*
 * Works out where an object lands on the canvas, how much of it the player sees and where a touch
 * would reach it. VisiblePart cuts the object's box down by the screen and by each mask on the way
 * to the root; PointToTouch then tries points of what is left.
 */
#include "ui/script/Seen.h"

#include "media/Window.h"
#include "ui/Touch.h"

namespace Seen {

// Only the first component is asked, so a widget further down the list isn't found.
Widget* WidgetOf(const Object& object) { return object.Components().empty() ? nullptr : object.Components()[0]->AsWidget(); }

std::string PathOf(const Object& object) {
    return object.Parent() && object.Parent() != &Object::Root() ? PathOf(*object.Parent()) + "/" + object.name : object.name;
}

Box OnCanvas(const Object& object, const Box& box) {
    const Placement world = object.rect.World();
    const Vec2 a = world.Apply(box.corner), b = world.Apply(box.corner + box.size);
    // A mirrored object swaps its corners; sorting them keeps the size from turning negative.
    return {{std::min(a.x, b.x), std::min(a.y, b.y)}, {std::abs(b.x - a.x), std::abs(b.y - a.y)}};
}

Box Common(const Box& a, const Box& b) {
    const Vec2 low{std::max(a.corner.x, b.corner.x), std::max(a.corner.y, b.corner.y)};
    const Vec2 high{std::min(a.corner.x + a.size.x, b.corner.x + b.size.x), std::min(a.corner.y + a.size.y, b.corner.y + b.size.y)};
    // Boxes that lie apart give size 0 instead of a negative one.
    return {low, {std::max(0.0f, high.x - low.x), std::max(0.0f, high.y - low.y)}};
}

Box VisiblePart(const Object& object) {
    if (!object.IsActiveInTree()) return {};
    const Box whole = OnCanvas(object, object.rect.Bounds()), screen = Window::Visible();
    Box part = Common(whole, screen);
    for (const Object* at = &object; at; at = at->Parent())
        for (const auto& component : at->Components()) {
            if (const auto* group = dynamic_cast<Group*>(component.get()); group && group->Opacity() <= 0) return {};
            if (const auto* mask = dynamic_cast<Mask*>(component.get())) part = Common(part, OnCanvas(*at, mask->Inside()));
        }
    // A list 3000 high on a screen of 1080 needs min(3000, 1080) / 2 = 540 in view, a button 100
    // high needs 50.
    const auto enough = [&](float shown, float size, float room) { return shown > 0 && shown >= std::min(size, room) / 2; };
    return enough(part.size.x, whole.size.x, screen.size.x) && enough(part.size.y, whole.size.y, screen.size.y) ? part : Box{};
}

// Touches are answered by the target, by what lies on it, or by the control that it is a part of.
static bool Reaches(const Object& hit, const Object& target) {
    if (hit.IsBelow(target)) return true;
    if (!target.IsBelow(hit)) return false;
    // A label in a button passes here: the hit is the button, which holds the label and handles
    // touches.
    return std::any_of(hit.Components().begin(), hit.Components().end(),
                       [](const auto& component) { return dynamic_cast<TouchHandler*>(component.get()) != nullptr; });
}

std::optional<Vec2> PointToTouch(const Object& object) {
    const Box box = VisiblePart(object);
    // The quarter points serve an object whose middle lies under something else.
    for (const Vec2 place : {Vec2{0.5f, 0.5f}, Vec2{0.25f, 0.5f}, Vec2{0.75f, 0.5f}, Vec2{0.5f, 0.25f}, Vec2{0.5f, 0.75f}}) {
        const Vec2 point = box.corner + box.size * place;
        if (const Ref<Object> hit = Touches::HitTest(point); hit && Reaches(*hit, object)) return point;
    }
    return {};
}

}  // namespace Seen
