/*
 * Turns sprites, shapes, texts and plain triangles into textured triangles for DrawList. Drawing
 * calls map their corners through the current placement to pixels, mix tint and opacity into the
 * colours and append to one batch. The batch goes to DrawList when the sheet or the clip changes
 * and when the painter ends, so Use has to come before a call's first vertex. Shapes are painted
 * by cairo once for a look and a height, kept as sprites, and stretched over their boxes in
 * slices.
 */
#include "media/Painter.h"

#include <SDL.h>
#include <cairo.h>

#include "media/DrawList.h"
#include "media/TextShape.h"

Painter::Painter(const Target& target) : target(target) {
    state.placement = {};
    // Pixels goes through the placement, so that is set first.
    state.clip = Pixels(target.canvas);
}
Painter::~Painter() { Flush(); }

void Painter::Save() { saved.push_back(state); }
// Needs a Save before it: with nothing saved there is no back() to take.
void Painter::Restore() {
    state = saved.back();
    saved.pop_back();
}
void Painter::Transform(const Placement& inner) { state.placement = state.placement * inner; }
// Fades multiply: a half within a half leaves a quarter.
void Painter::Fade(float opacity) { state.opacity *= std::clamp(opacity, 0.0f, 1.0f); }

// Can only narrow the clip, and a turned box counts with its upright area. The sides are rounded
// because Flush hands them on as whole numbers. Boxes that don't meet leave left beyond right or
// top beyond bottom, which IsVisible takes as nothing to see.
void Painter::Clip(const Box& box) {
    const Area area = Pixels(box);
    Area& clip = state.clip;
    clip = {std::max(clip.left, std::round(area.left)), std::max(clip.top, std::round(area.top)),
            std::min(clip.right, std::round(area.right)), std::min(clip.bottom, std::round(area.bottom))};
}
// Unlike Clip this may widen the clip; Restore brings the former one back.
void Painter::ClipToWindow() { state.clip = {0, 0, target.size.x, target.size.y}; }

bool Painter::IsVisible() const { return state.opacity > 0 && state.clip.left < state.clip.right && state.clip.top < state.clip.bottom; }
bool Painter::Shows(const Box& box) const {
    if (state.opacity <= 0) return false;
    const Area area = Pixels(box), &clip = state.clip;
    return area.left < clip.right && area.right > clip.left && area.top < clip.bottom && area.bottom > clip.top;
}

Box Painter::Visible() const {
    // Half the window in units: 800 pixels at a scale of 2 reach 200 to either side.
    const Vec2 half = target.size * (0.5f / target.scale);
    const Vec2 low = state.placement.Undo(half * -1), high = state.placement.Undo(half);
    return {low, high - low};
}

// The upright pixel area around a box.
Painter::Area Painter::Pixels(const Box& box) const {
    // Starts inside out, so that the first corner sets all sides. All four corners are looked at,
    // since in a turned box any of them may be the outermost. y changes its sign: it grows upwards
    // in units and downwards in pixels.
    Area area{1e9f, 1e9f, -1e9f, -1e9f};
    for (const Vec2 share : {Vec2{0, 0}, Vec2{1, 0}, Vec2{0, 1}, Vec2{1, 1}}) {
        const Vec2 at = state.placement.Apply(box.corner + box.size * share);
        const float x = target.middle.x + at.x * target.scale, y = target.middle.y - at.y * target.scale;
        area = {std::min(area.left, x), std::min(area.top, y), std::max(area.right, x), std::max(area.bottom, y)};
    }
    return area;
}

float Painter::Scale() const {
    const Placement& p = state.placement;
    return std::sqrt(std::abs(p.a * p.d - p.b * p.c)) * target.scale;
}

// Nothing is scaled or turned: pictures fit the screen's pixels.
bool Painter::IsSharp() const { return state.placement.b == 0 && std::abs(Scale() / target.scale - 1) < 0.001f; }

static Color Multiply(Color color, Color tint) {
    // The 127 rounds to the nearest: 128 by 127 gives 64, where plain division gives 63. A tint of
    // 255 changes nothing.
    const auto by = [](uint8_t a, uint8_t b) { return uint8_t((a * b + 127) / 255); };
    return {by(color.r, tint.r), by(color.g, tint.g), by(color.b, tint.b), by(color.a, tint.a)};
}
Color Painter::Tinted(Color color, Color tint) const {
    Color mixed = Multiply(color, tint);
    // Opacity goes into alpha alone; Push later multiplies the other three by that.
    mixed.a = uint8_t(std::lround(float(mixed.a) * state.opacity));
    return mixed;
}

void Painter::Flush() {
    // The destructor and the first Use come here too, when there may be no sheet yet.
    if (!indices.empty()) {
        const SDL_Rect clip{int(batchClip.left), int(batchClip.top), int(batchClip.right - batchClip.left),
                            int(batchClip.bottom - batchClip.top)};
        // The clip is the one that the triangles were pushed under; state.clip may have changed
        // since.
        DrawList::Add(Sheets::Texture(*sheet), clip, vertices, indices);
    }
    vertices.clear();
    indices.clear();
}

// Flushes while the old sheet and clip are still set. As that empties the vertices, callers take
// the index of their first vertex only afterwards.
void Painter::Use(Sheet* wanted) {
    if (wanted == sheet && state.clip == batchClip) return;
    Flush();
    sheet = wanted;
    batchClip = state.clip;
}

void Painter::Push(Vec2 pixel, Vec2 source, Color color) {
    // cairo's pictures hold colours multiplied by alpha, so the vertices must too: white with
    // alpha 128 becomes 128 in all four.
    const auto by = [&](uint8_t value) { return uint8_t((value * color.a + 127) / 255); };
    const Vec2 size = Sheets::Size(*sheet);
    vertices.push_back({{pixel.x, pixel.y}, {by(color.r), by(color.g), by(color.b), color.a}, {source.x / size.x, source.y / size.y}});
}

// `source` in pixels of the sprite.
void Painter::Quad(const Sprite& sprite, const Box& box, Area source, Color color, bool snap) {
    if (box.size.x <= 0 || box.size.y <= 0 || color.a == 0) return;
    Use(sprite.sheet);
    sprite.used = Sheets::FrameNumber();
    const int first = int(vertices.size());
    // Upper left, upper right, lower left, lower right, as y goes up. The indices below make two
    // triangles that share the side from upper right to lower left.
    for (const Vec2 share : {Vec2{0, 1}, Vec2{1, 1}, Vec2{0, 0}, Vec2{1, 0}}) {
        const Vec2 at = state.placement.Apply(box.corner + box.size * share);
        Vec2 pixel{target.middle.x + at.x * target.scale, target.middle.y - at.y * target.scale};
        // On whole pixels, a sprite drawn at its own size matches the screen pixel for pixel.
        if (snap) pixel = {std::round(pixel.x), std::round(pixel.y)};
        Push(pixel,
             {float(sprite.x) + (share.x > 0 ? source.right : source.left), float(sprite.y) + (share.y > 0 ? source.top : source.bottom)},
             color);
    }
    for (const int index : {0, 1, 2, 2, 1, 3}) indices.push_back(first + index);
}

// A part of the circle around the middle, clockwise from the top, cut by the box.
void Painter::Sector(const Sprite& sprite, const Box& box, Color color, float part) {
    Use(sprite.sheet);
    sprite.used = Sheets::FrameNumber();
    // A part of 0.25 ends at a right angle: the points at 0, 45 and 90 degrees give two triangles.
    // With 0 the loop ends after its first point, and nothing is drawn.
    const float end = part * 2 * std::numbers::pi_v<float>;
    const auto add = [&](Vec2 share) {  // from the middle, y up, at most a half
        const Vec2 at = state.placement.Apply(box.corner + box.size * (share + Vec2{0.5f, 0.5f}));
        Push({target.middle.x + at.x * target.scale, target.middle.y - at.y * target.scale},
             {float(sprite.x) + (0.5f + share.x) * float(sprite.width), float(sprite.y) + (0.5f - share.y) * float(sprite.height)}, color);
    };
    const int middle = int(vertices.size());
    // The centre of a fan: each later point makes a triangle with this one and the point before
    // it.
    add({0, 0});
    // Every eighth is a corner or the middle of a side; between them the edge is straight.
    for (int eighth = 0; eighth <= 8; ++eighth) {
        const float angle = std::min(float(eighth) * std::numbers::pi_v<float> / 4, end);
        const Vec2 way{std::sin(angle), std::cos(angle)};
        // Dividing by the larger share moves the point from the circle out to the box's edge: at
        // 45 degrees 0.71 and 0.71 become 0.5 and 0.5, the corner.
        add(way * (0.5f / std::max(std::abs(way.x), std::abs(way.y))));
        if (eighth > 0)
            for (const int index : {middle, middle + eighth, middle + eighth + 1}) indices.push_back(index);
        if (angle >= end) break;
    }
}

// Up to nine pieces: the middle row and column are stretched, the others keep their size. `unit` = pixels of the sprite
// for each unit; `across` and `down` = pixels from the sprite's sides to its middle.
void Painter::Slices(const Sprite& sprite, float unit, float across, float down, const Box& box, Color color) {
    const float w = float(sprite.width), h = float(sprite.height);
    const bool snap = IsSharp();
    // A box too small for both corners shows the outer part of each.
    const float x = std::min(across / unit, box.size.x / 2), y = std::min(down / unit, box.size.y / 2);
    // The cuts in the box, in units, and the same cuts in the sprite, in pixels. With 2 pixels for
    // a unit, across 20, a sprite 42 wide and a box of 100, these are 0, 10, 90, 100 and 0, 20,
    // 22, 42: two pixels are stretched over 80 units. Where x is half the box, the middle has no
    // width and Quad leaves it out.
    const float xs[] = {0, x, box.size.x - x, box.size.x}, us[] = {0, x * unit, w - x * unit, w};
    const bool exact = std::abs(box.size.y * unit - h) < 1;  // then one row is enough
    const float ys[] = {0, exact ? box.size.y : y, box.size.y - y, box.size.y}, vs[] = {0, exact ? h : y * unit, h - y * unit, h};
    // ys count downwards from here, like the rows of the sprite, while the box's y goes up.
    const float upper = box.corner.y + box.size.y;
    for (int row = 0; row < (exact ? 1 : 3); ++row)
        for (int column = 0; column < 3; ++column)
            Quad(sprite, {{box.corner.x + xs[column], upper - ys[row + 1]}, {xs[column + 1] - xs[column], ys[row + 1] - ys[row]}},
                 {us[column], vs[row], us[column + 1], vs[row + 1]}, color, snap);
}

// ---- Shapes: each look is drawn once, narrow, and stretched to the width it is needed in.

namespace {

void Round(cairo_t* to, double x, double y, double width, double height, double radius) {
    const double quarter = std::acos(0.0);
    // Arcs of more than half the shorter side would overlap. A border wider than the radius asks
    // for a negative one, which becomes a square corner.
    radius = std::clamp(radius, 0.0, std::min(width, height) / 2);
    // Without this, cairo would join the outline by a line to the one before it; the border puts
    // two into one path.
    cairo_new_sub_path(to);
    cairo_arc(to, x + width - radius, y + radius, radius, -quarter, 0);
    cairo_arc(to, x + width - radius, y + height - radius, radius, 0, quarter);
    cairo_arc(to, x + radius, y + height - radius, radius, quarter, 2 * quarter);
    cairo_arc(to, x + radius, y + radius, radius, 2 * quarter, 3 * quarter);
    cairo_close_path(to);
}

// Three passes of a running mean in each direction come close to a Gaussian of this deviation.
void Blur(cairo_surface_t* surface, float deviation) {
    const int width = cairo_image_surface_get_width(surface), height = cairo_image_surface_get_height(surface);
    // A mean over 2 * reach + 1 pixels has the variance reach * (reach + 1) / 3, so three passes
    // have reach * (reach + 1). This solves for the reach: a deviation of 2.5 gives 2, and 2 * 3 =
    // 6 is close to 6.25.
    const int reach = std::max(1, int(std::lround((std::sqrt(4 * deviation * deviation + 1) - 1) / 2)));
    auto* pixels = reinterpret_cast<uint32_t*>(cairo_image_surface_get_data(surface));
    std::vector<float> line(size_t(std::max(width, height))), before(line.size());
    const auto pass = [&](uint32_t* start, int count, int step) {
        for (int at = 0; at < count; ++at) line[size_t(at)] = float(start[at * step] >> 24);
        for (int times = 0; times < 3; ++times) {
            before = line;
            float sum = 0;
            // Starts before the line to fill the sum, which at pixel 0 holds the pixels 0 to
            // reach. What lies outside counts as 0 while the divisor stays the same, so the blur
            // fades towards the ends.
            for (int at = -reach; at < count; ++at) {
                if (at + reach < count) sum += before[size_t(at + reach)];
                if (at - reach - 1 >= 0) sum -= before[size_t(at - reach - 1)];
                if (at >= 0) line[size_t(at)] = sum / float(2 * reach + 1);
            }
        }
        // Only alpha, the top byte, survives; the colours become 0. That is enough for a mask.
        for (int at = 0; at < count; ++at) start[at * step] = uint32_t(std::lround(line[size_t(at)])) << 24;
    };
    // cairo has to finish its own drawing before the bytes are changed directly, and to be told
    // afterwards.
    cairo_surface_flush(surface);
    // Rows of this format have no padding, so the width is also the step from row to row.
    for (int row = 0; row < height; ++row) pass(pixels + ptrdiff_t(row) * width, width, 1);
    for (int column = 0; column < width; ++column) pass(pixels + column, height, width);
    cairo_surface_mark_dirty(surface);
}

void SetColor(cairo_t* to, Color color) { cairo_set_source_rgba(to, color.r / 255.0, color.g / 255.0, color.b / 255.0, color.a / 255.0); }

// Measures of a look's picture, in its pixels.
struct ShapeFrame {
    float scale;
    int spread, above, below, across, down;  // shadow beside, room above and below the body, sides to the middle
    ShapeFrame(const ShapeStyle& style, float scale) : scale(scale) {
        const bool shaded = style.shadow.color.a > 0;
        // Two and a half deviations, one being half the blur; further out hardly anything is left.
        // A blur of 8 at scale 1 gives 10 pixels.
        spread = shaded ? int(std::ceil(style.shadow.blur / 2 * scale * 2.5f)) : 0;
        // A shadow that is moved down reaches less far up: with a spread of 10 and 4 down, 6
        // pixels above and 14 below.
        above = shaded ? std::max(0, int(std::ceil(float(spread) - style.shadow.down * scale))) : 0;
        below = int(std::ceil(std::max(style.edge.width * scale, shaded ? float(spread) + style.shadow.down * scale : 0)));
        // What mustn't be stretched. The 11 holds the strip of light, which DrawShape starts 6
        // below the top and makes 5 high.
        const int corner = int(std::ceil(std::max({style.radius, style.border.width, style.light > 0 ? 11.0f : 0.0f}) * scale));
        // One spread lies beside the body, the other inside it, where the blur still changes the
        // shadow.
        across = corner + 2 * spread;
        down = std::max(above, below) + corner + spread;
    }
};

SpritePtr DrawShape(const ShapeStyle& style, const ShapeFrame& frame, float height) {
    // The two columns between both sides are the ones that Slices stretches.
    const int width = 2 * frame.across + 2, whole = frame.above + int(std::ceil(height)) + frame.below;
    cairo_surface_t* surface = cairo_image_surface_create(CAIRO_FORMAT_ARGB32, width, whole);
    cairo_t* to = cairo_create(surface);
    const double scale = double(frame.scale), x = frame.spread, y = frame.above, w = width - 2 * frame.spread, h = double(height);
    const double radius = double(style.radius) * scale;
    // Painted from back to front: shadow, edge, body, border, light.
    if (style.shadow.color.a > 0) {
        cairo_surface_t* shade = cairo_image_surface_create(CAIRO_FORMAT_ARGB32, width, whole);
        cairo_t* dark = cairo_create(shade);
        Round(dark, x, y + double(style.shadow.down) * scale, w, h, radius);
        cairo_fill(dark);
        cairo_destroy(dark);
        Blur(shade, style.shadow.blur / 2 * frame.scale);
        SetColor(to, style.shadow.color);
        cairo_mask_surface(to, shade, 0, 0);
        cairo_surface_destroy(shade);
    }
    if (style.edge.width > 0) {
        Round(to, x, y + double(style.edge.width) * scale, w, h, radius);
        SetColor(to, style.edge.color);
        cairo_fill(to);
    }
    Round(to, x, y, w, h, radius);
    cairo_pattern_t* fill = cairo_pattern_create_linear(0, y, 0, y + h);
    for (const auto& [at, color] : {std::pair(0.0, style.fill.top), std::pair(1.0, style.fill.bottom)})
        cairo_pattern_add_color_stop_rgba(fill, at, color.r / 255.0, color.g / 255.0, color.b / 255.0, color.a / 255.0);
    cairo_set_source(to, fill);
    cairo_fill(to);
    cairo_pattern_destroy(fill);
    if (style.border.width > 0) {
        const double border = double(style.border.width) * scale;
        Round(to, x, y, w, h, radius);
        Round(to, x + border, y + border, w - 2 * border, h - 2 * border, radius - border);
        // Of two outlines, one inside the other, this rule fills only the ring between them.
        cairo_set_fill_rule(to, CAIRO_FILL_RULE_EVEN_ODD);
        SetColor(to, style.border.color);
        cairo_fill(to);
    }
    if (style.light > 0) {
        Round(to, x + 8 * scale, y + 6 * scale, w - 16 * scale, 5 * scale, 2.5 * scale);
        // The light is a percentage: 100 gives 255, the most that the byte holds.
        SetColor(to, {255, 255, 255, uint8_t(std::lround(style.light * 2.55f))});
        cairo_fill(to);
    }
    cairo_destroy(to);
    cairo_surface_flush(surface);
    // Put reads the surface's own bytes, so the surface is destroyed only after it.
    SpritePtr sprite = Sheets::Put(cairo_image_surface_get_data(surface), width, whole, cairo_image_surface_get_stride(surface));
    cairo_surface_destroy(surface);
    return sprite;
}

// All heights of one look.
Sizes& Heights(const ShapeStyle& style, float scale) {
    const auto bits = [](Color color) { return uint32_t(color.r) << 24 | uint32_t(color.g) << 16 | uint32_t(color.b) << 8 | color.a; };
    // Sizes that round to the same sixteenth share a look.
    const auto size = [](float value) { return uint32_t(std::lround(value * 16)); };
    using Key = std::array<uint32_t, 13>;
    struct Hash {
        size_t operator()(const Key& key) const {
            return std::hash<std::string_view>()({reinterpret_cast<const char*>(key.data()), sizeof key});
        }
    };
    // Made by new and not deleted, so no destructor runs for it when the program ends. Entries of
    // this map stay in place as it grows, so the returned reference remains good.
    static auto& looks = *new std::unordered_map<Key, Sizes, Hash>;
    return looks[{size(style.radius), bits(style.fill.top), bits(style.fill.bottom), size(style.border.width), bits(style.border.color),
                  size(style.edge.width), bits(style.edge.color), size(style.shadow.down), size(style.shadow.blur),
                  bits(style.shadow.color), size(style.light), uint32_t(std::lround(scale * 1024))}];
}

}  // namespace

void Painter::Shape(const ShapeStyle& wanted, const Box& box, Color tint, float sink) {
    // A little more than the room that ShapeFrame gives the shadow, 1.25 times the blur, so a
    // shape whose shadow alone is in sight is still drawn.
    const Vec2 margin{wanted.shadow.blur * 1.5f + 2, wanted.shadow.blur * 1.5f + wanted.shadow.down + wanted.edge.width + 2};
    if (box.size.x <= 0 || box.size.y <= 0 || !Shows({box.corner - margin, box.size + margin * 2})) return;
    ShapeStyle style = wanted;
    // Cut down before the look's key is made: a radius of 999 on a box of 100 by 40 is 20 from
    // here on.
    style.radius = std::min({style.radius, box.size.x / 2, box.size.y / 2});
    // A bare fill needs no picture: two triangles carry its gradient in the colours of their
    // corners.
    if (style.radius <= 0 && style.border.width <= 0 && style.edge.width <= 0 && style.shadow.color.a == 0 && style.light == 0) {
        const Color top = Multiply(style.fill.top, tint), bottom = Multiply(style.fill.bottom, tint);
        const Vec2 low = box.corner, high = box.corner + box.size;
        const Corner corners[] = {{{low.x, high.y}, top}, {high, top}, {low, bottom}, {{high.x, low.y}, bottom}};
        return Triangles(corners, std::array{0, 1, 2, 2, 1, 3});
    }
    // The body moves down by this much while edge and shadow shrink by as much. An edge of 5 with
    // a sink of 3 leaves 2, so its lower end stays 5 below the box. Whole steps keep the number of
    // looks small.
    sink = std::round(sink);
    style.edge.width = std::max(style.edge.width - sink, 0.0f);
    style.shadow.down = std::max(style.shadow.down - sink, 0.0f);
    // Made for the usual scale, and in steps for what is much larger: nothing new is made while a scale changes.
    float scale = target.scale;
    while (Scale() > scale * 1.3f) scale *= 1.5f;
    const ShapeFrame frame(style, scale);
    Sizes& heights = Heights(style, scale);
    // Without a gradient the middle can be stretched in height too.
    float height = box.size.y * scale;
    // At most 160 pixels, or what both ends and two rows between them need; Slices stretches those
    // rows for a taller box.
    if (style.fill.top == style.fill.bottom) height = std::min(height, float(std::max(160, 2 * frame.down + 2)));
    auto [sprite, make] = heights.Pick({height, 0}, {height, 0});
    if (make) {
        // The height is the one that Pick asks for. The frame doesn't depend on it, so it serves
        // every height of the look.
        sprite = DrawShape(style, frame, make->x);
        heights.Keep(*make, sprite);
    }
    if (!sprite || !sprite->sheet) return;
    const float beside = float(frame.spread) / scale, below = float(frame.below) / scale;
    // The box with the sprite's margins around it, turned from pixels back into units.
    const Box all{{box.corner.x - beside, box.corner.y - sink - below},
                  {box.size.x + 2 * beside, box.size.y + below + float(frame.above) / scale}};
    Slices(*sprite, scale, float(frame.across), float(frame.down), all, Tinted({}, tint));
}

void Painter::Text(TextShape& text, const Box& box, const TextStyle& style, Color tint) {
    const Vec2 size = text.Size();
    // Of the free width, an alignment of 0 puts nothing to the left, 1 a half and 2 all.
    const float left = (box.size.x - size.x) * static_cast<float>(text.Alignment()) / 2;
    const float top = style.vertical == Vertical::Top ? 0 : (box.size.y - size.y) * (style.vertical == Vertical::Middle ? 0.5f : 1.0f);
    const Vec2 corner{box.corner.x + left, box.corner.y + box.size.y - top};
    if (!Shows({{corner.x - 20, corner.y - size.y - 20}, size + Vec2{40, 40}})) return;
    const auto drawn = text.Draw(Scale(), target.scale);
    if (!drawn.sprite || !drawn.sprite->sheet) return;
    // A picture with colours of its own gets white, so that only the style's alpha, the tint and
    // the opacity act on it.
    const Color color = Tinted(drawn.colored ? Color{255, 255, 255, style.color.a} : style.color, tint);
    const Box place{{corner.x + drawn.corner.x, corner.y - drawn.corner.y - drawn.size.y}, drawn.size};
    // Corners are rounded only where the picture has its own size on the screen; at other scales
    // rounding would change its size in jumps.
    const bool sharp = std::abs(drawn.size.x * Scale() - float(drawn.sprite->width)) < 0.5f && state.placement.b == 0;
    Quad(*drawn.sprite, place, {0, 0, float(drawn.sprite->width), float(drawn.sprite->height)}, color, sharp);
}

void Painter::Triangles(std::span<const Corner> corners, std::span<const int> order) {
    if (std::ranges::all_of(corners, [](const Corner& corner) { return corner.color.a == 0; })) return;
    // Any sheet with a white spot will do, since white leaves the vertex colours as they are.
    // Taking the current one saves a flush.
    Sheet* any = sheet ? sheet : Sheets::AnySheet();
    if (!Sheets::HasWhite(*any)) any = Sheets::AnySheet();
    Use(any);
    const int first = int(vertices.size());
    for (const Corner& corner : corners) {
        const Vec2 at = state.placement.Apply(corner.at);
        Push({target.middle.x + at.x * target.scale, target.middle.y - at.y * target.scale}, {Sheets::whiteAt, Sheets::whiteAt},
             Tinted(corner.color, {}));
    }
    // The order counts from the first of these corners, while the batch may hold others before
    // them.
    for (const int index : order) indices.push_back(first + index);
}
