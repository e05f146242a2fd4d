/*
 * Sizes and arranges the object tree from the root down, then runs the work that components queued
 * with After. Run is registered for the frame's layout stage and repeats both steps while a layout
 * is still needed, so that queued work may change what was just placed.
 */
#include "ui/layout/LayoutPass.h"

#include "media/Window.h"
#include "scene/Frame.h"
#include "ui/Widget.h"
#include "ui/layout/LayoutFile.h"

namespace LayoutPass {

static std::vector<std::pair<Ref<Component>, std::function<void()>>> waiting;

void After(Component& owner, std::function<void()> work) { waiting.emplace_back(owner, std::move(work)); }

static void Place(Object& object) {
    Rectangle& rect = object.rect;
    for (const auto& component : object.Components()) {
        Widget* const widget = component->AsWidget();
        if (!widget) continue;
        if (widget->fitsWidth || widget->fitsHeight) {
            const Vec2 now = rect.Size();
            Vec2 wanted = now;
            if (widget->fitsWidth) wanted.x = widget->Measure().x;
            if (widget->fitsHeight) wanted.y = widget->Measure(wanted.x).y;
            // What it is anchored to stays: an edge, or the middle.
            const Vec2 more = wanted - now, shift = more * rect.AnchorMin();
            // With 40 more width, a lower anchor of 0 leaves the left edge, 0.5 moves each edge by
            // 20, and 1 leaves the right edge.
            if (more != Vec2{}) rect.SetOffsets(rect.OffsetMin() - shift, rect.OffsetMax() + more - shift);
        }
        Guard(object.name, [&] { widget->Arrange(); });
    }
    for (const auto& child : object.Children())
        if (child->IsActive()) Place(*child);
}

void Run() {
    static CanvasShape shape = WindowShape();
    if (shape != WindowShape()) ReshapeLayouts(Object::Root(), shape = WindowShape());
    Object::Root().rect.SetSize(Window::Canvas());
    for (int pass = 0; pass < 3 && Frame::NeedsLayout(); ++pass) {
        Place(Object::Root());
        Frame::LaidOut();
        // The list is taken out first: work that calls After again waits for a later pass and
        // doesn't grow the list being walked.
        for (const auto& [owner, work] : std::exchange(waiting, {}))
            if (owner) Guard(owner->object().name, work);
    }
}
static const bool runs = Frame::Add(Frame::Stage::Layout, Run);

}  // namespace LayoutPass
