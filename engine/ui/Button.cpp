/*
 * Draws a button and answers its touches. A press or release sets `pressed` and the time
 * `changed`, from which Sink works out how far the button is down, and Draw passes that on to the
 * shape and moves what lies on it. While it is moving, Sink asks for the next frame, so the
 * movement keeps itself going and ends by itself.
 */
#include "ui/Button.h"

#include "motion/Ease.h"
#include "scene/Frame.h"
#include "ui/Text.h"
#include "ui/layout/Theme.h"

COMPONENT(Button, Image, OPTIONAL(click, press, release, responsive))

Ref<Text> Button::Label() const {
    for (const auto& child : object().Children())
        if (auto text = child->Find<Text>()) return text;
    return {};
}

// Its label, or all texts of its child "labels": a word and a price, say.
static std::vector<Ref<Text>> LabelsOf(const Button& button) {
    std::vector<Ref<Text>> texts;
    if (const auto text = button.Label()) texts.push_back(text);
    for (const auto& child : button.object().Children())
        if (child->name == "labels") child->FindAll(texts);
    return texts;
}

void Button::SetLook(std::string_view themeClass) {
    Image::SetLook(themeClass);
    if (!label.empty())
        for (const auto& text : LabelsOf(*this)) text->SetLook(label);
}

void Button::SetResponsive(bool value) {
    if (responsive == value) return;
    responsive = value;
    Frame::Redraw();
}

void Button::Click() {
    // Holds for calls from code as well as for taps. The layout's handlers run before those of the
    // code.
    if (!responsive) return;
    click.Raise();
    onClick.Raise();
}

void Button::PressChanged() {
    changed = Frame::RealNow();
    Frame::Redraw();
}

void Button::OnPress(const Touch&) {
    if (!responsive) return;
    pressed = true;
    PressChanged();
    press.Raise();
}

void Button::OnRelease(const Touch&) {
    // Only a press that was accepted has a release. A button that stops being responsive while
    // held still comes up again.
    if (!std::exchange(pressed, false)) return;
    PressChanged();
    release.Raise();
}

// How far it is pressed onto its edge now. While it moves it asks for the next picture.
float Button::Sink() {
    if (changed < 0 || edge.width <= 0) return 0;
    // Going down takes 0.06 seconds and coming up 0.14. After 0.03 seconds of a press the part is
    // 0.5, OutQuad makes 0.75 of it, and the button is 4.5 of its 6 units down.
    const double part = (Frame::RealNow() - changed) / (pressed ? 0.06 : 0.14);
    if (part < 1)
        Frame::Redraw();
    else if (!pressed)
        changed = -1;
    const double moved = Eased(pressed ? Ease::OutQuad : Ease::OutBack, std::min(part, 1.0));
    return 6 * static_cast<float>(pressed ? moved : 1 - moved);
}

const ShapeStyle& Button::Gray() {
    static const ShapeStyle shape = [] {
        Button sample;
        sample.SetAttributes("gray");
        return ShapeStyle(sample);
    }();
    return shape;
}

void Button::Draw(Painter& painter) {
    const bool gray = !responsive && edge.width > 0;
    const float sink = Sink();
    ShapeStyle style = gray ? Gray() : *this;
    style.radius = radius;
    DrawAs(painter, style, sink);
    // Set at each drawing, also to nothing, so that the texts get their own color back once the
    // button responds again.
    for (const auto& text : LabelsOf(*this)) text->instead = gray ? std::optional(Theme::ReadColor("disabled")) : std::nullopt;
    if (sink != 0) painter.Transform({1, 0, 0, 1, 0, -sink});  // what lies on it moves along
}
