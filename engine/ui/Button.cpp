#include "ui/Button.h"

#include "motion/Ease.h"
#include "scene/Frame.h"
#include "ui/Text.h"
#include "ui/Theme.h"

COMPONENT(Button, Image, OPTIONAL(click, press, release, responsive, label))

constexpr float deepest = 6;

Ref<Text> Button::Label() const {
    for (const auto& child : object().Children())
        if (auto text = child->Find<Text>()) return text;
    return {};
}

void Button::Click() {
    if (!responsive) return;
    click.Raise();
    onClick.Raise();
}

void Button::SetResponsive(bool value) {
    if (responsive == value) return;
    responsive = value;
    Frame::Redraw();
}

void Button::SetLook(std::string_view themeClass) {
    Image::SetLook(themeClass);
    if (const auto text = Label(); text && !label.empty()) text->SetLook(label);
}

Box Button::TouchArea() {
    const Box box = rect().Bounds();
    const Vec2 more{std::max(0.0f, 88 - box.size.x), std::max(0.0f, 88 - box.size.y)};
    return {box.corner - more * 0.5f, box.size + more};
}

void Button::OnPress(const Touch&) {
    if (!responsive) return;
    down = true;
    changed = Frame::RealNow();
    Frame::Redraw();
    press.Raise();
}
void Button::OnRelease(const Touch&) {
    if (!down) return;
    down = false;
    changed = Frame::RealNow();
    Frame::Redraw();
    release.Raise();
}
void Button::OnTap(const Touch&) { Click(); }

// How far it is pressed onto its edge now; asks for the next picture while it moves.
float Button::Sink() {
    if (changed < 0 || edge.width <= 0) return 0;
    const double part = (Frame::RealNow() - changed) / (down ? 0.06 : 0.14);
    if (part < 1) Frame::Redraw();
    else if (!down) changed = -1;
    const double moved = Eased(down ? Ease::OutQuad : Ease::OutBack, std::min(part, 1.0));
    return deepest * static_cast<float>(down ? moved : 1 - moved);
}

void Button::Draw(Painter& painter) {
    const bool gray = !responsive && edge.width > 0;
    const float sink = Sink();
    if (gray) {
        static const ShapeStyle look = [] {
            Button sample;
            sample.SetAttributes("gray");
            return ShapeStyle(sample);
        }();
        ShapeStyle style = look;
        style.radius = radius;
        DrawAs(painter, style, sink);
    } else {
        DrawAs(painter, *this, sink);
    }
    if (const auto text = Label()) text->instead = gray ? std::optional(Theme::ReadColor("disabled")) : std::nullopt;
    if (sink != 0) painter.Transform({1, 0, 0, 1, 0, -sink});
}
