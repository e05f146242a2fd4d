// How shapes and texts look. The theme names them; a widget may change its own copy.
#pragma once
#include "base/Geometry.h"

struct ShapeStyle {
    float radius = 0;  // never more than half the shorter side: a large value makes a pill
    Color top{0, 0, 0, 0}, bottom{0, 0, 0, 0};
    float border = 0;
    Color borderColor;
    float edge = 0;  // how far a solid copy shows below
    Color edgeColor;
    float shadowDown = 0, shadowBlur = 0;
    Color shadowColor{0, 0, 0, 0};
    uint8_t light = 0;  // opacity of the bar of light below the top
    friend bool operator==(const ShapeStyle&, const ShapeStyle&) = default;
};

enum class Across : uint8_t { Left, Center, Right };
enum class Down : uint8_t { Top, Middle, Bottom };

struct TextStyle {
    enum class Face : uint8_t { Text, Display, Glyph };
    Face face = Face::Text;
    int weight = 700;
    float size = 28;
    float lineHeight = 0;  // as a share of the size; 0 = the face's own
    Color color{255, 246, 227, 255};
    Across across = Across::Left;
    Down down = Down::Middle;
    bool wrap = false;
    bool shrink = true;   // to 80 %, not below 26, then "..."
    bool markup = false;  // <color=#rrggbb>, <color=white>, <color=> and </color>
    bool cells = false;   // one cell for each digit, for running numbers
    friend bool operator==(const TextStyle&, const TextStyle&) = default;
};
