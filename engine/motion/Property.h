// Values that move: up to four numbers each.
#pragma once
#include <array>
#include <string_view>

#include "base/Geometry.h"

class Object;

struct Numbers {
    Numbers(float value = 0) : v{value, value, value, value} {}
    Numbers(Vec2 value) : v{value.x, value.y, 0, 0} {}
    Numbers(Color value) : v{float(value.r), float(value.g), float(value.b), float(value.a)} {}
    operator Vec2() const { return {v[0], v[1]}; }
    operator Color() const;
    std::array<float, 4> v;
};
Numbers Between(const Numbers& from, const Numbers& to, float share);

// A property of an object, or of what it shows, by name:
//   position, scale, size (x,y)   x, y, rotation, opacity, fill (one number)   color (r,g,b,a)   active (0 or 1)
struct Property {
    const char* name;
    int count;
    Numbers (*get)(Object& object);
    void (*set)(Object& object, const Numbers& value);
    bool steps = false;  // nothing between two values
    static const Property* Find(std::string_view name);
};
