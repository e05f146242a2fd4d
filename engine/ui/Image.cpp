/*
 * Draws a widget as a themed shape with a picture above it, both given the same `color`. Layout
 * values arrive through BindField, later ones through the setters, which return early on an equal
 * value and otherwise report to Sight. A new picture also asks for a new layout if the widget was
 * measured, because ContentSize answers with the picture's size. Draw passes the widget's own
 * style to DrawAs; a derived class can pass another.
 */
#include "ui/Image.h"

#include "scene/Frame.h"
#include "scene/Sight.h"

COMPONENT(Image, Widget, OPTIONAL(label, picture, color, amount, slice, way, fit, radius, fill, border, edge, shadow, light))

void BindField(Fit& field, const Binding& binding) { field = Fit(ReadName(binding.text, {"inside", "fill", "cover", "top"})); }
void BindField(FillWay& field, const Binding& binding) {
    // The result is cast, so the names must stand in the order of the enumerators.
    field = FillWay(ReadName(binding.text, {"right", "left", "up", "down", "round"}));
}
void BindField(Picture& field, const Binding& binding) {
    field = Picture::Load(binding.text);
    if (!field && !binding.text.empty()) throw std::runtime_error("no picture '" + std::string(binding.text) + "'");
}

void Image::SetPicture(const Picture& value) {
    if (picture == value) return;
    picture = value;
    if (measured) Frame::LayoutChanged();
    Sight::Changed(*this);
}
void Image::SetColor(::Color value) {
    if (color == value) return;
    color = value;
    Sight::Changed(*this);
}
void Image::SetFill(float value) {
    value = value > 0 ? std::min(value, 1.0f) : 0;  // also what isn't a number
    if (amount == value) return;
    amount = value;
    Sight::Changed(*this);
}
void Image::SetNaturalSize() {
    if (picture) rect().SetSize(picture.Size());
}

void Image::SetLook(std::string_view themeClass) {
    // Without this reset, values that the new class doesn't mention would stay from the old one.
    static_cast<ShapeStyle&>(*this) = {};
    SetAttributes(themeClass);
}

void Image::CopyLook(const Image& other) {
    static_cast<ShapeStyle&>(*this) = other;
    std::tie(picture, color, amount, slice, way, fit, bleed) =
        std::tie(other.picture, other.color, other.amount, other.slice, other.way, other.fit, other.bleed);
    Frame::Redraw();
}

void Image::Draw(Painter& painter) { DrawAs(painter, *this, 0); }

// One that bleeds goes on beside the canvas in those directions in which it fills its parent.
static Box Area(const Rectangle& rect, const Box& visible) {
    const Vec2 from = rect.AnchorMin(), to = rect.AnchorMax(), low = rect.OffsetMin(), high = rect.OffsetMax();
    Box box = rect.Bounds();
    if (from.x == 0 && to.x == 1 && low.x == 0 && high.x == 0) box.corner.x = visible.corner.x, box.size.x = visible.size.x;
    if (from.y == 0 && to.y == 1 && low.y == 0 && high.y == 0) box.corner.y = visible.corner.y, box.size.y = visible.size.y;
    return box;
}

bool Image::FillsWindow() const {
    // Only the shape's fill counts: an opaque picture over a see-through fill doesn't pass.
    return bleed && amount == 1 && radius <= 0 && color.a == 255 && fill.top.a == 255 && fill.bottom.a == 255 &&
           rect().AnchorMin() == Vec2{} && rect().AnchorMax() == Vec2{1, 1} && rect().OffsetMin() == Vec2{} && rect().OffsetMax() == Vec2{};
}

void Image::DrawAs(Painter& painter, const ShapeStyle& style, float sink) {
    if (amount <= 0) return;
    const Box box = bleed ? Area(rect(), painter.Visible()) : rect().Bounds();
    // The ends stay round, also of a nearly empty bar.
    Box part = box;
    if (way == FillWay::Right || way == FillWay::Left) {
        // A bar of 200 by 20 with radius 30 and amount 0.05 would be 10 wide; the radius is capped
        // at 10, so it gets 2 * 10 = 20.
        part.size.x = amount < 1 ? std::max(box.size.x * amount, std::min(box.size.x, 2 * std::min(radius, box.size.y / 2))) : box.size.x;
        if (way == FillWay::Left) part.corner.x += box.size.x - part.size.x;
    }
    painter.Shape(style, part, color, sink);
    if (!picture) return;
    Box place{box.corner - Vec2{0, sink}, box.size};
    if (const Vec2 size = picture.Size(); fit != Fit::Fill && slice <= 0) {
        const float across = box.size.x / size.x, down = box.size.y / size.y;
        // A 50 by 100 picture in a 100 by 100 box has factors 2 and 1: Inside takes 1 and is
        // centred with 25 free on either side, Cover takes 2 and overlaps by 100 in height.
        place.size = size * (bleed || fit == Fit::Cover || fit == Fit::Top ? std::max(across, down) : std::min(across, down));
        place.corner = place.corner + (box.size - place.size) * Vec2{0.5f, fit == Fit::Top ? 1.0f : 0.5f};
    }
    painter.Draw(picture, place, color, {way, amount, slice});
}

std::optional<Vec2> Image::ContentSize(float) {
    if (!picture) return {};
    return picture.Size();
}
