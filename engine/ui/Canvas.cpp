#include "ui/Canvas.h"

#include "base/Guard.h"
#include "media/Painter.h"
#include "media/Window.h"
#include "scene/Frame.h"
#include "ui/Widget.h"

namespace Canvas {

void Draw(Painter& painter, Widget& widget) {
    if (widget.bleed) {
        painter.Save();
        painter.ClipToWindow();
    }
    Guard(widget.object().name, [&] { widget.Draw(painter); });
    if (widget.bleed) painter.Restore();
}

void Draw(Painter& painter, const Object& object) {
    const Placement placement = object.rect.Local();
    if (placement.IsFlat()) return;
    painter.Save();
    painter.Transform(placement);
    for (const auto& component : object.Components()) {
        Widget* const widget = component->AsWidget();
        if (widget && widget->IsEnabled()) Draw(painter, *widget);
    }
    if (painter.IsVisible())
        for (const auto& child : object.Children())
            if (child->IsActiveInTree()) Draw(painter, *child);
    painter.Restore();
}

static void DrawAll(Painter& painter) { Draw(painter, Object::Root()); }

bool Shot(const std::filesystem::path& file) { return Window::Shot(DrawAll, file); }

static const bool draws = Frame::Add(Frame::Stage::Draw, [] {
    if (!Frame::NeedsDrawing()) return;
    Frame::Drawn();  // what moves while it is drawn asks for the next frame
    if (Window::IsOpen() && Window::Draw(DrawAll)) Frame::Redraw();
});

}  // namespace Canvas
