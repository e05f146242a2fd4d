// Plain measures of the canvas, which is 1920 units wide and up to 280 more on a long phone; y points up.
#pragma once
#include <cstdint>

struct Vec2 {
    float x = 0, y = 0;
    friend Vec2 operator+(Vec2 a, Vec2 b) { return {a.x + b.x, a.y + b.y}; }
    friend Vec2 operator-(Vec2 a, Vec2 b) { return {a.x - b.x, a.y - b.y}; }
    friend Vec2 operator*(Vec2 a, Vec2 b) { return {a.x * b.x, a.y * b.y}; }
    friend Vec2 operator*(Vec2 a, float by) { return {a.x * by, a.y * by}; }
    friend bool operator==(Vec2, Vec2) = default;
};

// A box by its lower left corner and size.
struct Box {
    Vec2 corner, size;
    bool Contains(Vec2 point) const {
        return point.x >= corner.x && point.y >= corner.y && point.x < corner.x + size.x && point.y < corner.y + size.y;
    }
    Vec2 Center() const { return corner + size * 0.5f; }
    friend bool operator==(Box, Box) = default;
};

// Not premultiplied.
struct Color {
    uint8_t r = 255, g = 255, b = 255, a = 255;
    friend bool operator==(Color, Color) = default;
};
