/*
 * Shows a text given directly or by a key into Texts, and keeps two results for reuse: the shape
 * drawn last and the size measured last. Changed drops both, so setters that affect the layout of
 * letters must end there. GetText reads a key anew each time, which is how another language gets
 * in.
 */
#include "ui/Text.h"

#include "base/Texts.h"
#include "media/Painter.h"
#include "media/TextShape.h"
#include "scene/Frame.h"
#include "scene/Sight.h"
#include "ui/layout/Theme.h"

COMPONENT(Text, Widget,
          OPTIONAL(text, key, face, weight, size, lineHeight, color, align, vertical, wrap, shrink, markup, cells, turns, isName))

static const Subscription followsLanguage = Texts::onChange.Add(Frame::LayoutChanged);

void Text::Changed() {
    shape = nullptr;
    lastMeasure.reset();
    if (measured) Frame::LayoutChanged();
    Sight::Changed(*this);
}

const std::string& Text::GetText() const {
    if (!key.empty()) text = Texts::Find(key);
    return text;
}
void Text::SetText(std::string value) {
    // The key goes even if the text is the same, or a change of language would replace it later.
    if (GetText() == value) return key.clear();
    key.clear();
    text = std::move(value);
    Changed();
}
void Text::SetKey(std::string value) {
    if (key == value) return;
    key = std::move(value);
    Changed();
}
void Text::SetColor(::Color value) {
    if (color == value) return;
    color = value;
    // Plain text keeps its shape, because Draw passes the color with the style.
    if (markup) shape = nullptr;
    Sight::Changed(*this);
}
void Text::SetFontSize(float value) {
    if (size == value) return;
    size = value;
    Changed();
}
void Text::SetLook(std::string_view themeClass) {
    static_cast<TextStyle&>(*this) = {};
    SetAttributes(themeClass);
    Changed();
}

void Text::CopyLook(const Text& other) {
    static_cast<TextStyle&>(*this) = other;
    text = other.GetText();
    key.clear();
    Changed();
    // Must follow Changed, which clears the shape. Draw makes a new one if this box has another
    // size.
    shape = other.shape;
    shapedFor = other.shapedFor;
}

static std::shared_ptr<TextShape> OnOneLine(const std::string& text, TextStyle style) {
    style.wrap = false;
    return TextShape::Make(text, style);
}
float Text::TextWidth() const { return OnOneLine(GetText(), *this)->Size().x; }
float Text::CaretShare() const { return OnOneLine(GetText(), *this)->CaretShare(); }

bool Text::IsCut() const { return TextShape::Make(GetText(), *this, rect().Size())->IsCut(); }

std::optional<Vec2> Text::ContentSize(float width) {
    // Without wrapping, all widths share one cached measure.
    if (!wrap) width = 0;
    if (!lastMeasure || lastMeasure->width != width || lastMeasure->language != Texts::Language()) {
        TextStyle style = *this;
        style.shrink = false;
        lastMeasure = {width, Texts::Language(), TextShape::Make(GetText(), style, {width, 0})->Size()};
    }
    return lastMeasure->size;
}

void Text::Draw(Painter& painter) {
    const Box box = rect().Bounds();
    // GetText also refreshes `text` from the key, and the shape below is made from that. The test
    // box reaches 40 beyond the text's box on each side.
    if (!painter.Shows({box.corner - Vec2{40, 40}, box.size + Vec2{80, 80}}) || GetText().empty()) return;
    if (!shape || shapedFor != box.size || (!key.empty() && shapedLanguage != Texts::Language())) {
        shape = TextShape::Make(text, *this, box.size);
        shapedFor = box.size;
        shapedLanguage = Texts::Language();
    }
    TextStyle style = *this;
    if (instead) style.color = *instead;
    painter.Text(*shape, box, style);
}
