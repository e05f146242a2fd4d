/*
 * Walks the tree of live objects from the root and lists the widgets that a touch could land on,
 * with their boxes on the canvas. Collect multiplies the placements on the way down and ends the
 * walk at a widget that covers the canvas. The list describes one moment: handlers that run later
 * can change the tree, so IsReachedAt tests the reference first and then asks the current tree
 * again.
 */
#include "tests/random/Controls.h"

#include "media/Window.h"
#include "onboarding/overlay/TutorialDrag.h"
#include "shell/widgets/DebugOnly.h"
#include "ui/Button.h"
#include "ui/Group.h"
#include "ui/Text.h"
#include "ui/Touch.h"
#include "ui/layout/LayoutFile.h"

namespace {

Box BoxOf(const Rectangle& rect, const Placement& placement) {
    const Box own = rect.Bounds();
    // Maps two opposite corners and takes their difference: under a scale of 2, corner (-50, -20)
    // with size (100, 40) becomes corner (-100, -40) with size (200, 80).
    const Vec2 low = placement.Apply(own.corner), high = placement.Apply(own.corner + own.size);
    return {low, high - low};
}

// True when nothing below can be touched.
bool Collect(const Object& object, const Placement& outer, std::vector<Control>& controls) {
    if (!object.IsActiveInTree()) return false;
    Widget* const widget = object.Components().empty() ? nullptr : object.Components()[0]->AsWidget();
    if (auto* group = dynamic_cast<Group*>(widget); group && !group->IsOpenAt({})) return false;
    if (object.Components().size() > 1 && object.Find<DebugOnly>()) return false;
    const Placement placement = outer * object.rect.Local();
    if (placement.IsFlat()) return false;
    // Last child first, and children before their parent, which gives the topmost-first order. One
    // true ends the walk at each level above, so nothing further back is listed.
    for (auto child = object.Children().rbegin(); child != object.Children().rend(); ++child)
        if (Collect(**child, placement, controls)) return true;
    if (!widget || !widget->touch) return false;

    const Box box = BoxOf(object.rect, placement);
    const Vec2 canvas = Window::Canvas();
    if (Window::Visible().Contains(box.Center())) controls.push_back({widget, box});
    // A CutOut doesn't end the walk, since touches can go through its hole; nor does a widget
    // below a Mask, which may show less of it than its box says.
    return box.size.x >= canvas.x && box.size.y >= canvas.y && !dynamic_cast<CutOut*>(widget) && !object.FindAbove<Mask>();
}

void CollectHands(const Object& object, std::vector<Ref<TutorialDrag>>& hands) {
    if (const auto hand = object.Components().size() > 1 ? object.Find<TutorialDrag>() : nullptr) hands.push_back(hand);
    for (const auto& child : object.Children())
        if (child->IsActive()) CollectHands(*child, hands);
}

}  // namespace

std::vector<Control> FindControls() {
    std::vector<Control> controls;
    if (!Collect(Object::Root(), {}, controls) || controls.empty()) return controls;
    // What takes all touches may lie under a lesson's cover: then it is reached through the hole only.
    for (const Control& control : controls)
        if (const auto* cover = dynamic_cast<CutOut*>(control.widget.Get()); cover && cover->Target() && !cover->closed && !cover->open)
            controls.back().box = BoxOf(cover->Target()->rect, cover->Target()->rect.World());
    return controls;
}

bool Control::IsReachedAt(Vec2 point) const { return widget && Touches::HitTest(point).Get() == &widget->object(); }

bool Control::IsYellow() const {
    const auto* button = dynamic_cast<Button*>(widget.Get());
    return button && button->Style().edge.color == Color{0xD1, 0x8A, 0x12};
}

std::string Control::Name() const {
    const auto label = box.size.x < Window::Canvas().x ? widget->FindBelow<Text>() : nullptr;
    std::string name = label && !label->GetText().empty() ? '"' + label->GetText() + '"' : widget->object().name;
    if (!widget->element) return name;
    const std::string place = widget->element->Where();
    // Cuts at the last colon: "a.xml:12" would become "a.xml", and a place without a colon stays
    // whole.
    return name + " (" + place.substr(0, place.rfind(':')) + ")";
}

std::optional<std::pair<Vec2, Vec2>> ShownDrag() {
    std::vector<Ref<TutorialDrag>> hands;
    CollectHands(Object::Root(), hands);
    for (const auto& hand : hands)
        if (const auto from = hand->object().FindChild("oriObject"); from->IsActiveInTree())
            return std::pair(from->rect.WorldPosition(), hand->object().FindChild("targetObject")->rect.WorldPosition());
    return {};
}
