/*
 * Leaves a fading picture where an object vanishes. Leave copies the object and its visible
 * children into a tree without a parent, and puts a `place` object beside the original to carry
 * the Afterimage and its tween. Draw applies the group's opacity and has DrawCopy walk the copied
 * tree. When the tween ends it destroys `place`, and OnDestroy takes the copy along, which no
 * parent would do.
 */
#include "ui/Afterimage.h"

#include "media/Window.h"
#include "motion/Tween.h"
#include "scene/Frame.h"
#include "ui/Button.h"
#include "ui/Canvas.h"
#include "ui/Text.h"

static void CopyWidget(const Object& from, Object& to) {
    Widget* const widget = from.Components().empty() ? nullptr : from.Components()[0]->AsWidget();
    // Button is asked for before Image, from which it derives; the other way round a button would
    // be copied as a plain image.
    if (const auto* button = dynamic_cast<Button*>(widget)) {
        const auto made = to.Add<Button>();
        made->CopyLook(*button);
        made->SetResponsive(button->IsResponsive());
    } else if (const auto* image = dynamic_cast<Image*>(widget))
        to.Add<Image>()->CopyLook(*image);
    else if (const auto* text = dynamic_cast<Text*>(widget))
        to.Add<Text>()->CopyLook(*text);
    else if (const auto* group = dynamic_cast<Group*>(widget))
        to.Add<Group>()->SetOpacity(group->Opacity());
    else if (const auto* mask = dynamic_cast<Mask*>(widget))
        to.Add<Mask>()->SetInsets(mask->Insets());
}

// Long lists reach far beyond the screen.
static bool IsFarOff(const Object& object) {
    // Positions count from the middle of the canvas. If that is 1000 wide, an object 200 wide is
    // far off beyond 500 + 200 = 700. Its whole size is added, not half, as its pivot may lie at
    // either end.
    const Vec2 at = object.rect.WorldPosition(), reach = Window::Canvas() * 0.5f + object.rect.Size();
    return std::abs(at.x) > reach.x || std::abs(at.y) > reach.y;
}

static Ref<Object> Copy(const Object& from, Object* parent) {
    const auto to = Object::Create(from.name, parent);
    to->rect.SetPivot(from.rect.Pivot());
    to->rect.SetSize(from.rect.Size());
    // The top of the copy sits at the origin, because `place` already stands at the world
    // position.
    to->rect.SetLocalPosition(parent ? from.rect.LocalPosition() : Vec2{});
    to->rect.SetScale(from.rect.Scale());
    to->rect.SetRotation(from.rect.Rotation());
    CopyWidget(from, *to);
    for (const auto& child : from.Children())
        if (child->IsActiveInTree() && !IsFarOff(*child)) Copy(*child, to.Get());
    return to;
}

void Afterimage::Leave(Object& leaving, double seconds, Ease ease) {
    static Ref<Object> last;  // what lies on it is part of its copy
    static long lastFrame = -1;
    if (last && lastFrame == Frame::Number() && leaving.IsBelow(*last)) return;
    Object* top = &leaving;
    while (top->Parent() && !top->Parent()->IsActiveInTree()) top = top->Parent();
    if (!top->Parent() || top->Parent() == &Object::Root()) return;  // the whole scene goes
    last = leaving;
    lastFrame = Frame::Number();

    const auto place = Object::Create("afterimage", top->Parent());
    place->SetIndex(top->Index() + 1);
    place->rect.SetWorldPosition(leaving.rect.WorldPosition());
    const auto image = place->Add<Afterimage>();
    image->floats = true;
    image->copy = Copy(leaving, nullptr);
    Tween::Fade(image, 0, seconds).Ease(ease).Then([place] { place->Destroy(); });
}

static void DrawCopy(Painter& painter, const Object& object) {
    if (object.rect.Local().IsFlat()) return;
    painter.Save();
    painter.Transform(object.rect.Local());
    // AsWidget needs no check for null here: CopyWidget gives a copy nothing but widgets.
    for (const auto& component : object.Components()) Canvas::Draw(painter, *component->AsWidget());
    if (painter.IsVisible())
        for (const auto& child : object.Children()) DrawCopy(painter, *child);
    painter.Restore();
}

void Afterimage::Draw(Painter& painter) {
    Group::Draw(painter);
    DrawCopy(painter, *copy);
}

void Afterimage::OnDestroy() { copy->Destroy(); }
