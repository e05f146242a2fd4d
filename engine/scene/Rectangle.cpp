/*
 * Computes where a rectangle stands from its anchors, pivot, offsets, scale and rotation, asking
 * the parent chain anew each time. Setters store a value only if it differs, then report it: what
 * can alter sizes goes to Frame as a layout change, while scale, rotation and position go to
 * Sight. Local builds the step to the parent's space, and World multiplies those steps up to the
 * root.
 */
#include "scene/Rectangle.h"

#include "scene/Frame.h"
#include "scene/Object.h"
#include "scene/Sight.h"

Vec2 Placement::Undo(Vec2 p) const {
    const float determinant = a * d - b * c;
    if (determinant == 0) throw std::domain_error("a rectangle of scale 0 has no inside");
    // Removes the shift first, then applies the inverse of the 2 by 2 matrix.
    const Vec2 q{p.x - x, p.y - y};
    return {(d * q.x - b * q.y) / determinant, (a * q.y - c * q.x) / determinant};
}

// The product applies inner first, then this one, so a parent's placement stands on the left.
Placement Placement::operator*(const Placement& inner) const {
    const Vec2 origin = Apply({inner.x, inner.y});
    return {a * inner.a + b * inner.c, a * inner.b + b * inner.d, c * inner.a + d * inner.c, c * inner.b + d * inner.d, origin.x, origin.y};
}

template <class Value>
static bool Replace(Value& old, const Value& value) {
    if (old == value) return false;
    old = value;
    return true;
}

void Rectangle::Changed() { Frame::LayoutChanged(); }
void Rectangle::SetAnchors(Vec2 min, Vec2 max) {
    // Both calls run before the test; joined by || directly, a changed min would leave max
    // unstored.
    const bool first = Replace(anchorMin, min), second = Replace(anchorMax, max);
    if (first || second) Changed();
}
void Rectangle::SetPivot(Vec2 value) {
    if (Replace(pivot, value)) Changed();
}
void Rectangle::SetScale(Vec2 value) {
    if (Replace(scale, value)) Sight::Changed(object);
}
void Rectangle::SetRotation(float degrees) {
    if (Replace(rotation, degrees)) Sight::Changed(object);
}
void Rectangle::SetPosition(Vec2 value) {
    if (Replace(position, value)) Sight::Changed(object);
}
void Rectangle::SetOffsets(Vec2 min, Vec2 max) {
    // Offsets 10 and 110 with pivot 0.5 give position 60 and extra 100.
    const bool moved = Replace(position, min + (max - min) * pivot), sized = Replace(extra, max - min);
    if (moved || sized) Changed();
}
void Rectangle::Stretch() {
    SetAnchors({0, 0}, {1, 1});
    SetOffsets({0, 0}, {0, 0});
}

Vec2 Rectangle::ParentSize() const { return object.Parent() ? object.Parent()->rect.Size() : Vec2{}; }
Vec2 Rectangle::ParentPivot() const { return object.Parent() ? object.Parent()->rect.pivot : Vec2{0.5f, 0.5f}; }
// The way from the parent's pivot to the point between the anchors that the own pivot picks. With
// a parent 200 wide, anchors 0 and 1, and pivots 0.5 for the parent and 0.25 here, it is 200 *
// (0.25 - 0.5) = -50.
Vec2 Rectangle::FromAnchors() const { return ParentSize() * (anchorMin + (anchorMax - anchorMin) * pivot - ParentPivot()); }

Vec2 Rectangle::Size() const { return anchorMin == anchorMax ? extra : ParentSize() * (anchorMax - anchorMin) + extra; }
void Rectangle::SetSize(Vec2 value) {
    // Only the part beyond the anchors' box is stored: 150 wanted between anchors 0 and 1 of a 200
    // wide parent gives extra -50. A later change of the parent's size therefore changes this size
    // too.
    const Vec2 stretched = anchorMin == anchorMax ? Vec2{} : ParentSize() * (anchorMax - anchorMin);
    if (Replace(extra, value - stretched)) Changed();
}
Box Rectangle::Bounds() const {
    const Vec2 size = Size();
    return {Vec2{} - size * pivot, size};
}

Placement Rectangle::Local() const {
    const Vec2 at = LocalPosition();
    if (rotation == 0) return {scale.x, 0, 0, scale.y, at.x, at.y};
    const float turn = rotation * 3.14159265358979f / 180, cosine = std::cos(turn), sine = std::sin(turn);
    // Scales first, then turns: at 90 degrees and scale {2, 1}, the point {1, 0} lands at {0, 2}
    // from the pivot.
    return {cosine * scale.x, -sine * scale.y, sine * scale.x, cosine * scale.y, at.x, at.y};
}
Placement Rectangle::World() const { return object.Parent() ? object.Parent()->rect.World() * Local() : Local(); }
void Rectangle::SetWorldPosition(Vec2 value) { SetLocalPosition(object.Parent() ? object.Parent()->rect.World().Undo(value) : value); }
bool Rectangle::Covers(Vec2 worldPoint) const {
    const Placement world = World();
    // The flat test must come first, since Undo throws for such a placement.
    return !world.IsFlat() && Bounds().Contains(world.Undo(worldPoint));
}
