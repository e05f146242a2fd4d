// Where an element of a layout stands, on a phone and on a tablet: see the attributes in Layout.h.
#pragma once
#include <functional>
#include <optional>
#include <string>
#include <string_view>

#include "base/Geometry.h"

enum class CanvasShape { Phone, Tablet };

template <class T>
struct ByShape {
    T phone, tablet;
    const T& On(CanvasShape shape) const { return shape == CanvasShape::Tablet ? tablet : phone; }
    bool Differs() const { return phone != tablet; }
};
// "96 ~ 128" is the first on a phone and the second on a tablet; any other text is the same on both.
ByShape<std::string_view> SplitByShape(std::string_view text);
CanvasShape WindowShape();

struct Placing {
    Vec2 anchorMin{0, 0}, anchorMax{1, 1}, pivot{0.5f, 0.5f}, offsetMin, offsetMax;
    float scale = 1;
    bool fitsWidth = false, fitsHeight = false;
    bool isGiven = false;  // one of its edges, sizes or anchors
    friend bool operator==(const Placing&, const Placing&) = default;
};

// The band of an element's inside that takes the height which a tablet adds, measured down from the element's upper edge.
struct Stretch {
    float from = 0, to = 0, extra = 360;
    float Moved(float y) const;
};

struct Placed {
    ByShape<Placing> placing;
    std::optional<Stretch> inside;  // for its children
};
// `given` finds an attribute of the element; `around` is its parent's stretch. Throws if the attributes make no sense.
Placed ReadPlacing(const std::function<const std::string*(std::string_view)>& given, std::optional<Stretch> around);
