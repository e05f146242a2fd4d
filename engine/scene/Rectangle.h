// Where an object stands: anchored to its parent's rectangle, with a pivot, scale and rotation of its own.
// Everything is computed when it is asked for, so it always fits the parent's present size.
#pragma once
#include "base/Geometry.h"

class Object;

// Canvas point = (a b; c d) * local point + (x, y).
struct Placement {
    float a = 1, b = 0, c = 0, d = 1, x = 0, y = 0;
    Vec2 Apply(Vec2 p) const { return {a * p.x + b * p.y + x, c * p.x + d * p.y + y}; }
    Vec2 Undo(Vec2 p) const;  // throws std::domain_error where a scale is 0
    Placement operator*(const Placement& inner) const;
    bool IsFlat() const { return a * d - b * c == 0; }
};

class Rectangle {
public:
    explicit Rectangle(Object& object) : object(object) {}

    // The anchors' corners as shares of the parent's size: {0, 0} is its lower left, {1, 1} its upper right corner.
    Vec2 AnchorMin() const { return anchorMin; }
    Vec2 AnchorMax() const { return anchorMax; }
    Vec2 Pivot() const { return pivot; }
    Vec2 Scale() const { return scale; }
    float Rotation() const { return rotation; }  // degrees, anticlockwise
    void SetAnchors(Vec2 min, Vec2 max);
    void SetPivot(Vec2 value);
    void SetScale(Vec2 value);
    void SetScale(float value) { SetScale({value, value}); }
    void SetRotation(float degrees);

    // Distance of the corners from the anchors' corners: lower left, upper right (negative = inside).
    Vec2 OffsetMin() const { return position - extra * pivot; }
    Vec2 OffsetMax() const { return position + extra * (Vec2{1, 1} - pivot); }
    void SetOffsets(Vec2 min, Vec2 max);
    // Fills the parent.
    void Stretch();

    // The pivot, measured from the anchors ...
    Vec2 Position() const { return position; }
    void SetPosition(Vec2 value);
    // ... from the parent's pivot ...
    Vec2 LocalPosition() const { return position + FromAnchors(); }
    void SetLocalPosition(Vec2 value) { SetPosition(value - FromAnchors()); }
    // ... and on the canvas, whose origin is its centre.
    Vec2 WorldPosition() const { return World().Apply({0, 0}); }
    void SetWorldPosition(Vec2 value);

    Vec2 Size() const;
    void SetSize(Vec2 value);
    float Width() const { return Size().x; }
    float Height() const { return Size().y; }
    void SetWidth(float value) { SetSize({value, Height()}); }
    void SetHeight(float value) { SetSize({Width(), value}); }
    // Relative to the pivot.
    Box Bounds() const;
    Placement Local() const;  // from this space to the parent's
    Placement World() const;
    bool Covers(Vec2 worldPoint) const;

private:
    Vec2 FromAnchors() const;
    Vec2 ParentSize() const;
    Vec2 ParentPivot() const;
    void Changed();

    Object& object;
    Vec2 anchorMin{0.5f, 0.5f}, anchorMax{0.5f, 0.5f}, pivot{0.5f, 0.5f};
    Vec2 position, extra{100, 100};  // extra: size beyond the anchors' box
    Vec2 scale{1, 1};
    float rotation = 0;
};
