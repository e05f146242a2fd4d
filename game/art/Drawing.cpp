/*
 * Builds the SVG fragments that the recipes join, and makes the choices that turn an id into
 * features. Nothing is stored between calls, so equal arguments give equal text, and KitOf gives a
 * club the same colours wherever it is asked. Texts are inserted as they are, without escaping, so
 * callers must pass valid SVG values.
 */
#include "art/Drawing.h"

#include <charconv>

namespace Drawing {

std::uint32_t Pick(std::int32_t id, std::int32_t slot, std::uint32_t count) {
    // Adding 1 keeps id 0 and slot 0 from dropping out of the product. The shifts fold high bits
    // into the low ones, on which the remainder depends. The arithmetic is unsigned and may wrap;
    // count must not be 0. Changing any constant here redraws the existing pictures.
    std::uint32_t h = (static_cast<std::uint32_t>(id) + 1) * 0x9E3779B1u ^ (static_cast<std::uint32_t>(slot) + 1) * 0x85EBCA6Bu;
    h = (h ^ (h >> 15)) * 0x2C1B3C6Du;
    h = (h ^ (h >> 12)) * 0x297A2D39u;
    return (h ^ (h >> 15)) % count;
}

Kit KitAt(std::uint32_t index) {
    // The array's size is fixed by KitCount: too many entries don't compile, but too few would
    // leave kits with empty colours.
    static constexpr std::array<Kit, KitCount> kits{{
        {"#14532D", "#FFE58A"}, {"#B3261E", "#FFF6E3"}, {"#123A7A", "#FFD23F"}, {"#FFC629", "#1B2A41"}, {"#0E7C86", "#FFF6E3"},
        {"#5B2C9F", "#FFD9F0"}, {"#1B2A41", "#7FD1FF"}, {"#E4572E", "#1B2A41"}, {"#F4F1E6", "#B3261E"}, {"#2E6FD0", "#FFFFFF"},
        {"#7A1E3A", "#9ED8F5"}, {"#1F8A4C", "#FFFFFF"}, {"#2B2B33", "#FFC629"}, {"#F59E2D", "#5A1F1B"}, {"#8FC9EE", "#173A63"},
        {"#A01F4F", "#FFE58A"}, {"#0B4F4A", "#F7A072"}, {"#F4F1E6", "#1F5FBF"}, {"#C8102E", "#FFD23F"}, {"#39424E", "#FF8A5C"},
        {"#F7D9E3", "#7A1E3A"}, {"#006D5B", "#FFD23F"}, {"#20306B", "#FF6B5E"}, {"#D9E021", "#14532D"},
    }};
    return kits.at(index);
}

Kit KitOf(std::int32_t club) { return KitAt(Pick(club, 2, KitCount)); }

std::string Number(double value) {
    char text[32];
    // Built from the range between two pointers, because to_chars writes no ending zero.
    return {text, std::to_chars(text, text + sizeof text, value, std::chars_format::fixed).ptr};
}

std::string Bands(std::string_view name, std::span<const Band> bands, char direction) {
    const std::string_view line = direction == 'v'   ? R"(x1="0" y1="0" x2="1" y2="0")"
                                  : direction == 'h' ? R"(x1="0" y1="0" x2="0" y2="1")"
                                  : direction == 'd' ? R"(x1="0" y1="0" x2="1" y2="1")"
                                                     : R"(x1="1" y1="0" x2="0" y2="1")";
    const double soft = direction == 'd' || direction == 'e' ? 0.004 : 0;  // a slanting hard border would show steps
    double sum = 0, at = 0;
    for (const Band& band : bands) sum += band.share;
    std::string stops;
    for (const Band& band : bands) {
        // Two stops at the same offset make a hard border: two equal bands give 0, 0.5, 0.5, 1.
        // Shares 4, 2, 4 in direction d give 0, 0.396, 0.404, 0.596, 0.604, 1. The test against
        // 0.999 allows for rounding in the sum, so that the last band still reaches the end.
        const double to = at + band.share / sum;
        for (double edge : {at > 0 ? at + soft : at, to < 0.999 ? to - soft : to})
            stops += Put(R"(<stop offset=")", Fixed(edge, 4), R"(" stop-color=")", band.colour, R"("/>)");
        at = to;
    }
    return Put(R"(<linearGradient id=")", name, R"(" )", line, ">", stops, "</linearGradient>");
}

std::string Rays(double x, double y, double w, double h, double cx, double cy, int count, std::string_view fill, double opacity) {
    struct Point {
        double x, y;
    };
    // Follows the angle from the centre to whichever side of the box comes first; 1e9 stands for a
    // side that is never met. The centre has to lie inside the box.
    const auto border = [&](double angle) {
        const double dx = std::cos(angle), dy = std::sin(angle);
        const double toSide = dx > 0 ? (x + w - cx) / dx : dx < 0 ? (x - cx) / dx : 1e9;
        const double toEnd = dy > 0 ? (y + h - cy) / dy : dy < 0 ? (y - cy) / dy : 1e9;
        const double t = std::min(toSide, toEnd);
        return Point{cx + dx * t, cy + dy * t};
    };
    std::string path;
    for (int i = 0; i < count; ++i) {
        // A ray is half a step wide, so rays and gaps cover equal angles.
        const double angle = i * 2 * std::numbers::pi / count + 0.09;
        const Point p = border(angle), q = border(angle + std::numbers::pi / count);
        path += Put("M", cx, " ", cy, "L", Fixed(p.x, 1), " ", Fixed(p.y, 1));
        // If the two ends lie on different sides, the corner between them is added, or the ray
        // would be cut short there. In a box from 0 to 100 with its centre at 50, ends at (100,
        // 90) and (80, 100) add (100, 100).
        if (std::abs(p.x - q.x) > 0.5 && std::abs(p.y - q.y) > 0.5) path += Put("L", q.x > cx ? x + w : x, " ", q.y > cy ? y + h : y);
        path += Put("L", Fixed(q.x, 1), " ", Fixed(q.y, 1), "Z");
    }
    return Put(R"(<path d=")", path, R"(" fill=")", fill, R"(" fill-opacity=")", opacity, R"("/>)");
}

std::string Path(std::string_view outline, std::string_view fill, double opacity) {
    if (outline.empty()) return {};
    return Put(R"(<path d=")", outline, R"(" fill=")", fill, opacity < 1 ? Put(R"(" fill-opacity=")", opacity) : "", R"("/>)");
}

std::string Svg(double w, double h, std::string_view body, int mostPixels) {
    const std::string limit = mostPixels > 0 ? Put(R"( data-pixels=")", mostPixels, "\"") : "";
    // Face searches for the view box in exactly this form, "0 0 200 200", to crop its picture.
    return Put(R"(<svg width=")", w, R"(" height=")", h, R"(" viewBox="0 0 )", w, " ", h, R"(" xmlns="http://www.w3.org/2000/svg")", limit,
               ">", body, "</svg>");
}

}  // namespace Drawing
