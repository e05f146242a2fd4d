/*
 * Draws the object tree at the frame's Draw stage when a new picture is needed. DrawAll looks for
 * the last unmoved, unfaded image that fills the window and starts there instead of at the root.
 * From it the way leads up through the parents, drawing at each level only the siblings that come
 * later. Sight is told of the objects on the way, so that it knows what the picture depends on.
 */
#include "ui/Canvas.h"

#include "base/Guard.h"
#include "media/Painter.h"
#include "media/Window.h"
#include "scene/Frame.h"
#include "scene/Sight.h"
#include "ui/Group.h"
#include "ui/Image.h"

namespace Canvas {

void Draw(Painter& painter, Widget& widget) {
    if (widget.bleed) {
        painter.Save();
        painter.ClipToWindow();
    }
    Guard(widget.object().name, [&] { widget.Draw(painter); });
    // Without `bleed` the painter stays as the widget left it. That is how a Group's fade, a
    // Mask's clip and a Button's shift reach the children; Draw for the object restores it after
    // them.
    if (!widget.bleed) return;
    painter.Restore();
    if (const auto* scrim = dynamic_cast<Image*>(&widget); scrim && scrim->touch && scrim->Style().fill.top.a > 0) Sight::DimAllSoFar();
}

void Draw(Painter& painter, const Object& object) {
    // Comes before the test for flatness, so an object scaled to nothing is noted too, though
    // nothing of it is drawn.
    Sight::Note(object);
    const Placement placement = object.rect.Local();
    if (placement.IsFlat()) return;
    painter.Save();
    painter.Transform(placement);
    for (const auto& component : object.Components())
        if (Widget* const widget = component->AsWidget()) Draw(painter, *widget);
    if (painter.IsVisible())
        for (const auto& child : object.Children())
            if (child->IsActiveInTree()) Draw(painter, *child);
    painter.Restore();
}

// Neither it nor what lies on it is moved, scaled, faded or cut.
static bool IsPlain(const Object& object) {
    const Placement at = object.rect.Local();
    if (at.a != 1 || at.b != 0 || at.c != 0 || at.d != 1 || at.x != 0 || at.y != 0) return false;
    const auto group = object.Find<Group>();
    return (!group || group->Opacity() == 1) && !object.Find<Mask>();
}

// The last object that hides all those before it.
static const Object* FindCover(const Object& object) {
    if (!object.IsActiveInTree() || !IsPlain(object)) return nullptr;
    // Goes from the last child to the first, because later ones lie on top. The object's own image
    // lies below all its children, so it is tried last.
    for (auto child = object.Children().rbegin(); child != object.Children().rend(); ++child)
        if (const Object* cover = FindCover(**child)) return cover;
    const auto image = object.Find<Image>();
    return image && image->FillsWindow() ? &object : nullptr;
}

void DrawAll(Painter& painter) {
    const Object* at = FindCover(Object::Root());
    if (!at) at = &Object::Root();
    Draw(painter, *at);
    // If the cover has index 2 among five siblings, those with index 3 and 4 are drawn, and then
    // the same happens one level up. The parents' own placements needn't be applied, because
    // FindCover only passes through objects that IsPlain found unmoved and unscaled.
    for (; at->Parent(); at = at->Parent()) {
        Sight::Note(*at->Parent());  // were it to move or fade, what it covers would show
        const auto& siblings = at->Parent()->Children();
        for (size_t next = size_t(at->Index()) + 1; next < siblings.size(); ++next)
            if (siblings[next]->IsActiveInTree()) Draw(painter, *siblings[next]);
    }
}

bool Shot(const std::filesystem::path& file) { return Window::Shot(DrawAll, file); }

static const bool draws = Frame::Add(Frame::Stage::Draw, [] {
    if (!Frame::NeedsDrawing()) return;
    Frame::Drawn();  // what moves while it is drawn asks for the next frame
    if (!Window::IsOpen()) return;
    Sight::BeginPicture();
    if (Window::Draw(DrawAll)) Frame::Redraw();
    Sight::EndPicture();
});

}  // namespace Canvas
