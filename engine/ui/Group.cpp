/*
 * Three widgets that change how other things are seen and touched: Group fades what is below it,
 * Mask clips it, and CutOut covers all but a hole over its target. Mask and CutOut each take
 * drawing and touches from one box, Inside or Hole, so that the two agree. Setters report to Sight
 * only when a value really differs, so setting the same one again costs no new picture.
 */
#include "ui/Group.h"

#include "base/Split.h"
#include "media/Painter.h"
#include "scene/Sight.h"

COMPONENT(Group, Widget, OPTIONAL(opacity, accepts, blocks))
COMPONENT(Mask, Widget, OPTIONAL(insets))
COMPONENT(CutOut, Widget, OPTIONAL(color, radius, margin, closed, open))

template <class T>
static void Set(const Widget& widget, T& field, const T& value) {
    if (field == value) return;
    field = value;
    Sight::Changed(widget);
}

// Limits the value to 0 to 1: 1.5 becomes 1 and -2 becomes 0. NaN becomes 0 too, as it isn't
// greater than 0.
void Group::SetOpacity(float value) { Set(*this, opacity, value > 0 ? std::min(value, 1.0f) : 0); }
void Group::Draw(Painter& painter) { painter.Fade(opacity); }

void BindField(Insets& field, const Binding& binding) {
    const std::vector<std::string> words = Words(binding.text);
    if (words.size() != 1 && words.size() != 4) throw std::runtime_error("expected one or four numbers");
    float* const sides[] = {&field.left, &field.top, &field.right, &field.bottom};
    // A single word is read for all four sides; otherwise each side takes the word at its own
    // place.
    for (size_t side = 0; side < 4; ++side) BindField(*sides[side], Binding{nullptr, words[words.size() == 1 ? 0 : side], {}});
}

void Mask::SetInsets(const ::Insets& value) { Set(*this, insets, value); }
Box Mask::Inside() const {
    const Box box = rect().Bounds();
    // The corner is the lower left one, so it moves by the left and bottom insets. With insets of
    // 10 left, 5 top, 20 right and 15 bottom, a box of 100 by 50 starts 10 further right and 15
    // higher, and measures 70 by 30.
    return {box.corner + Vec2{insets.left, insets.bottom}, box.size - Vec2{insets.left + insets.right, insets.top + insets.bottom}};
}
void Mask::Draw(Painter& painter) { painter.Clip(Inside()); }
bool Mask::IsOpenAt(Vec2 point) { return Inside().Contains(point); }

void CutOut::SetTarget(Ref<Object> value) {
    if (target.Get() == value.Get()) return;
    target = value;
    Sight::Changed(*this);
}
void CutOut::SetColor(::Color value) { Set(*this, color, value); }

// In its own space; empty without a target that can be seen.
Box CutOut::Hole() const {
    if (!target || !target->IsActiveInTree()) return {};
    const Placement own = rect().World(), other = target->rect.World();
    if (own.IsFlat() || other.IsFlat()) return {};
    const Box box = target->rect.Bounds();
    const Vec2 a = own.Undo(other.Apply(box.corner)), b = own.Undo(other.Apply(box.corner + box.size));
    // The two corners may have changed sides on their way through the world, as with a mirrored
    // scale, so they are put in order before the margin is added.
    const Vec2 low{std::min(a.x, b.x) - margin, std::min(a.y, b.y) - margin},
        high{std::max(a.x, b.x) + margin, std::max(a.y, b.y) + margin};
    return {low, high - low};
}

// The margin is only seen: what lies in it is the target's neighbour.
bool CutOut::IsOpenAt(Vec2 point) {
    // Takes off the margin that Hole added. With a margin of 10, a target of 100 by 40 shows a
    // hole of 120 by 60 but lets touches through only on its own 100 by 40.
    const Box seen = Hole(), hole{seen.corner + Vec2{margin, margin}, seen.size - Vec2{margin, margin} * 2};
    return !open && (closed || !hole.Contains(point));
}

void CutOut::Draw(Painter& painter) {
    if (open) return;  // nothing that can be touched looks locked
    const Box all = bleed ? painter.Visible() : rect().Bounds(), hole = Hole();
    const Vec2 end = all.corner + all.size, holeEnd = hole.corner + hole.size;
    // Rings of corners: around the whole, and around the hole with its round corners. Strips between them are the cover.
    std::vector<Corner> corners;
    std::vector<int> indices;
    // More than half a side would make neighbouring round corners overlap: a radius of 30 in a
    // hole of 100 by 40 becomes 20.
    const float round = std::min({radius, hole.size.x / 2, hole.size.y / 2});
    constexpr int steps = 8;  // for each corner
    // Starts at the upper right and goes round counterclockwise. Within a quarter the outer point
    // stays at the same corner while the inner one follows the arc, which makes a fan; the step to
    // the next quarter covers the straight side between them.
    for (int quarter = 0; quarter < 4; ++quarter) {
        const bool right = quarter == 0 || quarter == 3, upper = quarter < 2;
        const Vec2 outside{right ? end.x : all.corner.x, upper ? end.y : all.corner.y};
        const Vec2 middle{right ? holeEnd.x - round : hole.corner.x + round, upper ? holeEnd.y - round : hole.corner.y + round};
        for (int step = 0; step <= steps; ++step) {
            const float angle = (float(quarter) + float(step) / steps) * 1.5707963f;
            corners.push_back({outside, color});
            corners.push_back({middle + Vec2{std::cos(angle), std::sin(angle)} * round, color});
        }
    }
    const int count = int(corners.size());
    // The 4 * 9 steps give 72 corners, in pairs of outer and inner. Each pair makes two triangles
    // with the next one, and the remainder joins the last pair, 70 and 71, to 0 and 1, which
    // closes the ring.
    for (int at = 0; at < count; at += 2)
        for (const int index : {at, at + 1, at + 2, at + 2, at + 1, at + 3}) indices.push_back(index % count);
    painter.Triangles(corners, indices);
}
