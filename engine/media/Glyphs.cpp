// The icon font's signs as pictures: "glyph/lock". They are white, so that a tint gives them any colour.
#include <cairo.h>

#include "media/Picture.h"

struct Glyph {
    std::string_view name;
    char32_t code;
};
// Searched from the front, so the order is free. A code has to lie between 0x800 and 0xFFFF,
// because Outline writes it as exactly three bytes.
static constexpr Glyph glyphs[] = {
    {"back", 0xF04D},   {"cash", 0xF114},   {"check", 0xF12C},   {"close", 0xF156},    {"comment", 0xF188},  {"cool", 0xF1F3},
    {"down", 0xF046},   {"fast", 0xF211},   {"filter", 0xF236},  {"grid", 0xF570},     {"happy", 0xF1F5},    {"home", 0xF2DC},
    {"info", 0xF2FC},   {"list", 0xF572},   {"lock", 0xF33E},    {"mail", 0xF1EE},     {"merge", 0xF0F8},    {"more", 0xF13F},
    {"minus", 0xF374},  {"music", 0xF387},  {"neutral", 0xF1F6}, {"pause", 0xF3E4},    {"play", 0xF40A},     {"plus", 0xF415},
    {"right", 0xF142},  {"run", 0xF46E},    {"sad", 0xF1F8},     {"search", 0xF349},   {"settings", 0xF493}, {"shield", 0xF498},
    {"shirt", 0xF53F},  {"skip", 0xF4AD},   {"sort", 0xF4BF},    {"swap", 0xF4E1},     {"sword", 0xF4E5},    {"target", 0xF4FE},
    {"trophy", 0xF538}, {"up", 0xF05E},     {"wide", 0xF616},    {"wind", 0xF59D},     {"left", 0xF141},     {"unfold", 0xF140},
    {"user", 0xF004},   {"cloud", 0xF15F},  {"upload", 0xF167},  {"download", 0xF162}, {"offline", 0xF164},  {"copy", 0xF18F},
    {"phone", 0xF11C},  {"server", 0xF48B}, {"alert", 0xF026},   {"ban", 0xF0AD},      {"refresh", 0xF450},  {"history", 0xF2DA},
    {"eye", 0xF208},    {"crown", 0xF1A5},  {"timer", 0xF51B},
};

// The sign's outline in a square of 96, as the font places it on a line of that height.
static std::string Outline(char32_t code) {
    // The code as UTF-8, ended by a 0 because cairo_text_path takes a C string: 0xF04D becomes EF
    // 81 8D.
    const char text[] = {char(0xE0 | code >> 12), char(0x80 | (code >> 6 & 0x3F)), char(0x80 | (code & 0x3F)), 0};
    // Nothing is painted on it. A cairo context needs some surface, and one pixel is enough to get
    // at the path.
    cairo_surface_t* surface = cairo_image_surface_create(CAIRO_FORMAT_A8, 1, 1);
    cairo_t* to = cairo_create(surface);
    cairo_select_font_face(to, "Material Design Icons", CAIRO_FONT_SLANT_NORMAL, CAIRO_FONT_WEIGHT_NORMAL);
    cairo_set_font_size(to, 96);
    // The baseline lies at 84, which leaves 12 of the 96 for what hangs below it.
    cairo_move_to(to, 0, 84);
    cairo_text_path(to, text);
    cairo_path_t* path = cairo_copy_path(to);
    std::string outline;
    // An element is a header with its points behind it. The length counts the header too, so it
    // leads to the next element, and the points start at 1.
    for (int at = 0; at < path->num_data; at += path->data[at].header.length) {
        const cairo_path_data_t* data = &path->data[at];
        // cairo numbers move, line, curve and close from 0 to 3, and these are the SVG letters for
        // them with absolute coordinates.
        outline += "MLCZ"[data->header.type];
        for (int point = 1; point < data->header.length; ++point) {
            char numbers[40];
            // The space at the end keeps the numbers of a curve's three points apart.
            std::snprintf(numbers, sizeof numbers, "%.2f %.2f ", data[point].point.x, data[point].point.y);
            outline += numbers;
        }
    }
    cairo_path_destroy(path);
    cairo_destroy(to);
    cairo_surface_destroy(surface);
    return outline;
}

// Initializing this constant is what registers the source, so no other code has to call it. A path
// outside "glyph/" or with a name that isn't in the table gives no picture.
static const bool added = Pictures::AddSource([](std::string_view path) -> std::optional<std::string> {
    if (!path.starts_with("glyph/")) return {};
    path.remove_prefix(6);
    for (const Glyph& glyph : glyphs)
        if (glyph.name == path)
            return R"(<svg xmlns="http://www.w3.org/2000/svg" width="96" height="96"><path fill="#fff" d=")" + Outline(glyph.code) +
                   R"("/></svg>)";
    return {};
});
