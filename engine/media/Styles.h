// How shapes and texts look. In layouts and in the theme's classes their fields are attributes:
//     radius="26" fill="#FFE98A > #FFD23F" border="2 paper 12%" edge="8 rope" shadow="10 24 shade 35%" light="45"
//     face="display" weight="800" size="38" color="ink" align="center" vertical="top" wrap="true" markup="true"
#pragma once
#include <initializer_list>
#include <string_view>

#include "base/Geometry.h"

struct Binding;

struct Gradient {
    Color top{0, 0, 0, 0}, bottom{0, 0, 0, 0};
    friend bool operator==(const Gradient&, const Gradient&) = default;
};
struct Stroke {
    float width = 0;
    Color color;
    friend bool operator==(const Stroke&, const Stroke&) = default;
};
struct Shade {
    float down = 0, blur = 0;
    Color color{0, 0, 0, 0};
    friend bool operator==(const Shade&, const Shade&) = default;
};

struct ShapeStyle {
    float radius = 0;  // never more than half the shorter side: a large value makes a pill
    Gradient fill;
    Stroke border;
    Stroke edge;  // a solid copy that shows so far below
    Shade shadow;
    float light = 0;  // opacity of the bar of light below the top, in percent
    friend bool operator==(const ShapeStyle&, const ShapeStyle&) = default;
};

enum class Face : uint8_t { Text, Display };
enum class Align : uint8_t { Left, Center, Right };
enum class Vertical : uint8_t { Top, Middle, Bottom };

struct TextStyle {
    Face face = Face::Text;
    int weight = 700;
    float size = 28;
    float lineHeight = 0;  // as a share of the size; 0 = the face's own
    Color color{255, 246, 227, 255};
    Align align = Align::Left;
    Vertical vertical = Vertical::Middle;
    bool wrap = false;
    bool shrink = true;   // to 80 %, not below 26, then "..."
    bool markup = false;  // <color=#rrggbb>, <color=white>, <color=> and </color>
    bool cells = false;   // one cell for each digit, for running numbers
    bool turns = false;   // to the right, from the left, when it runs right to left: paragraphs, and the heading over one
    friend bool operator==(const TextStyle&, const TextStyle&) = default;
};

inline Color WithOpacity(Color color, float opacity) {
    return {color.r, color.g, color.b, static_cast<uint8_t>(opacity > 0 ? (opacity < 1 ? opacity * 255 + 0.5f : 255) : 0)};
}

// The place of a text in a list of names; throws if it isn't there.
int ReadName(std::string_view text, std::initializer_list<std::string_view> names);
void BindField(Gradient& field, const Binding& binding);
void BindField(Stroke& field, const Binding& binding);
void BindField(Shade& field, const Binding& binding);
void BindField(Face& field, const Binding& binding);
void BindField(Align& field, const Binding& binding);
void BindField(Vertical& field, const Binding& binding);
