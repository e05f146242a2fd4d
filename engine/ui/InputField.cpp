/*
 * Keeps one line of typed text and shows it, or a hint, in the Text below it. One static reference
 * holds the selected field, so there is at most one. Typing and erasing both go through SetText,
 * which filters and cuts the text, shows it and then raises the events.
 */
#include "ui/InputField.h"

#include "base/Texts.h"
#include "base/Utf8.h"
#include "media/Painter.h"
#include "scene/Frame.h"
#include "ui/Text.h"

COMPONENT(InputField, Image, OPTIONAL(change, endEdit, select, enter, text, hint, most))

static Ref<InputField> selected;
Ref<InputField> InputField::Selected() { return selected; }

void InputField::SetText(std::string value) {
    // Where char is signed, the bytes of UTF-8 letters beyond ASCII are negative; without the
    // first test they would count as control characters and be lost.
    std::erase_if(value, [](char letter) { return (letter >= 0 && letter < ' ') || letter == 127; });
    if (most > 0) value = CutToUtf16(value, static_cast<size_t>(most));
    // Compared after the cut: with `most` 3, typing "d" after "abc" gives "abc" again and raises
    // nothing.
    if (text == value) return;
    text = std::move(value);
    Show();
    const std::string now = text;  // a listener may set another one
    change.Raise(now);
    onChange.Raise(now);
}

void InputField::Erase() {
    std::string shorter = text;
    RemoveLastCharacter(shorter);
    SetText(shorter);
}

void InputField::Select() {
    if (selected == this) return;
    // This must come before the assignment, because EndEdit does nothing for a field that isn't
    // selected.
    if (selected) selected->EndEdit();
    selected = this;
    Show();
    select.Raise();
}

void InputField::EndEdit() {
    if (selected != this) return;
    selected = nullptr;
    Show();
    const std::string now = text;
    endEdit.Raise(now);
    onEndEdit.Raise(now);
}

void InputField::GoOn() {
    EndEdit();  // which may open the next one
    std::vector<Ref<InputField>> fields;
    Object::Root().FindAll(fields);
    // This field stays in the list even if a listener has just hidden it, since its place tells
    // which one is next.
    std::erase_if(fields, [this](const auto& field) { return field != this && !field->IsActive(); });
    const auto self = std::find(fields.begin(), fields.end(), this);
    if (self != fields.end() && self + 1 != fields.end() && Touches::CanPress(self[1]->object())) self[1]->Select();
}

void InputField::Enter() { enter.IsEmpty() ? GoOn() : enter.Raise(); }

void InputField::Show() {
    const auto shown = object().FindBelow<Text>();
    if (!shown) return;
    const bool hints = text.empty() && selected != this;
    shown->SetText(hints ? Texts::Find(hint) : text);
    shown->SetOpacity(hints ? 0.5f : 1);
    Frame::Redraw();
}

// Needs a Text below; Draw checks that first. In a box 200 wide, a text of 80 with align 1 and
// share 1 puts the caret at 60 + 80 + 5 = 145 from the corner.
Vec2 InputField::CaretPlace() const {
    constexpr float gap = 5;  // between it and the letters
    const auto shown = object().FindBelow<Text>();
    const Box box = shown->rect().Bounds();
    const float width = std::min(shown->TextWidth(), box.size.x), free = box.size.x - width, share = shown->CaretShare();
    const Vec2 corner = shown->rect().LocalPosition() + box.corner;
    return {corner.x + free * static_cast<float>(shown->GetAlign()) / 2 + width * share + gap * (2 * share - 1), corner.y + box.size.y / 2};
}

void InputField::Draw(Painter& painter) {
    Image::Draw(painter);
    const auto shown = object().FindBelow<Text>();
    if (selected != this || !shown) return;
    const auto [x, middle] = CaretPlace();
    const ::Color ink = shown->Color();
    const float left = x - 1.5f, right = x + 1.5f;
    const Corner corners[] = {
        {{left, middle - 20}, ink}, {{right, middle - 20}, ink}, {{right, middle + 20}, ink}, {{left, middle + 20}, ink}};
    const int indices[] = {0, 1, 2, 0, 2, 3};
    painter.Triangles(corners, indices);
}
