// Draws in canvas units (origin in the middle, y up) into the frame that Window makes. Everything is made once and
// kept; what follows one another is handed over in few calls.
#pragma once
#include <span>
#include <vector>

#include "base/Geometry.h"
#include "media/Sheets.h"
#include "media/Styles.h"
#include "scene/Rectangle.h"

class Picture;
class TextShape;
struct SDL_Vertex;

struct Corner {
    Vec2 at;
    Color color;
};

// How much of a picture is shown.
enum class FillWay : uint8_t { Right, Left, Up, Down, Round };  // Round: clockwise from the top
struct Fill {
    FillWay way = FillWay::Right;
    float amount = 1;
    float slice = 0;  // margins that keep their size, in units of the picture
    friend bool operator==(const Fill&, const Fill&) = default;
};

class Painter {
public:
    // What follows Save ends with Restore.
    void Save();
    void Restore();
    void Transform(const Placement& inner);
    void Fade(float opacity);
    void Clip(const Box& box);
    void ClipToWindow();  // for what fills the space beside the canvas too
    bool Shows(const Box& box) const;
    bool IsVisible() const;  // not faded out, not clipped away
    Box Visible() const;     // the whole window, in the present space; only where nothing is turned

    // `sink`: how far it is pressed down onto its edge.
    void Shape(const ShapeStyle& style, const Box& box, Color tint = {}, float sink = 0);
    void Draw(const Picture& picture, const Box& box, Color tint = {}, const Fill& fill = {});
    // Placed in the box as the style says; the shape was made for that box's size.
    void Text(TextShape& text, const Box& box, const TextStyle& style, Color tint = {});
    void Triangles(std::span<const Corner> corners, std::span<const int> indices);

    struct Target {
        Vec2 middle;      // pixel of the canvas' origin
        float scale = 1;  // pixels for each unit
        Vec2 size;        // pixels
        Box canvas;
    };
    explicit Painter(const Target& target);
    ~Painter();

private:
    struct Area {
        float left, top, right, bottom;
        friend bool operator==(const Area&, const Area&) = default;
    };
    struct State {
        Placement placement;
        float opacity = 1;
        Area clip;
    };
    Area Pixels(const Box& box) const;
    void Quad(const Sprite& sprite, const Box& box, Area source, Color color, bool snap);
    void Slices(const Sprite& sprite, float unit, float across, float down, const Box& box, Color color);
    void Sector(const Sprite& sprite, const Box& box, Color color, float part);
    void Use(Sheet* sheet);
    void Push(Vec2 pixel, Vec2 source, Color color);
    void Flush();
    Color Tinted(Color color, Color tint) const;
    float Scale() const;
    bool IsSharp() const;

    Target target;
    State state;
    std::vector<State> saved;
    Sheet* sheet = nullptr;
    Area batchClip{};
    std::vector<SDL_Vertex> vertices;
    std::vector<int> indices;
};
