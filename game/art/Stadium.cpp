/*
 * Draws a football ground as one SVG from layers laid over each other, the farthest first. Stadium
 * looks the weather up in a table, takes its day or night colours and hands them with the variant
 * to one function for each layer, which returns SVG text to be joined. Simple shapes are gathered
 * as path data in one string, so that hundreds of spectators or drops become a few elements. What
 * looks random comes from Pick, fed with loop counters, the variant and fixed seeds.
 */
#include <algorithm>
#include <array>

#include "art/Drawing.h"
#include "art/Recipes.h"

using namespace Drawing;

namespace {

// The stand ends and the turf begins at the horizon. Paths written out as text repeat these
// numbers (620, 1080, 1920), so a change here alone would pull the layers apart.
constexpr double width = 1920, height = 1080, horizon = 620;

// Air uses these again: skyTop for the veil of rain, skyLow for the fog and cloud for its bands.
struct Light {
    std::string_view skyTop, skyLow, far, cloud;
};
// Callers ask by name, and Sky, Air and Stadium compare it with literals, so a name changed only
// in the table loses its sun, rain, snow or fog.
struct Weather {
    std::string_view name;
    Light day, night;
    int clouds;
};
constexpr Weather weathers[] = {
    {"Clear", {"#3C9BE8", "#CDEEF5", "#7DBBAE", "#FFFFFF"}, {"#081A33", "#2B5A78", "#14384A", "#2E5575"}, 2},
    {"Cloudy", {"#6F9DBD", "#D5E3E4", "#86ABA6", "#F4FAFC"}, {"#101F30", "#38505F", "#1A333E", "#41586B"}, 8},
    {"Fog", {"#9FB4B8", "#E3EAE6", "#AEC2BD", "#E9EFEC"}, {"#1B2C33", "#51676A", "#354C50", "#566B70"}, 0},
    {"Rain", {"#47606F", "#9CB2BA", "#5E7F82", "#7A919D"}, {"#0A1620", "#293F4C", "#132A33", "#263B49"}, 11},
    {"Snow", {"#8FAECB", "#EAF2F7", "#C3D6E2", "#F4FAFC"}, {"#14233F", "#4A6488", "#3A5375", "#3F5679"}, 5},
};

std::string Line(std::string_view way, std::string_view colour, double thickness, double opacity = 1) {
    return Put(R"(<path d=")", way, R"(" fill="none" stroke-linecap="round" stroke=")", colour, R"(" stroke-width=")", thickness,
               R"(" stroke-opacity=")", opacity, R"("/>)");
}
std::string Block(double x, double y, double w, double h) { return Put("M", x, " ", y, "h", w, "v", h, "h", -w, "Z"); }
// Two half circles, for an SVG arc that ends where it starts draws nothing. Discs and blocks both
// run clockwise, so under SVG's default fill rule overlapping ones leave no holes.
std::string Disc(double x, double y, double r) {
    return Put("M", x - r, " ", y, "a", r, " ", r, " 0 0 1 ", 2 * r, " 0a", r, " ", r, " 0 0 1 ", -2 * r, " 0Z");
}
// A shape whose fill changes from top to bottom.
std::string Ramp(std::string_view name, std::string_view outline, std::string_view top, double topOpacity, std::string_view low,
                 double lowOpacity) {
    // The name becomes the gradient's id, so it must be used only once in a picture; a second
    // "sky" would make url(#sky) ambiguous.
    return Put(R"(<linearGradient id=")", name, R"(" x2="0" y2="1"><stop stop-color=")", top, R"(" stop-opacity=")", topOpacity,
               R"("/><stop offset="1" stop-color=")", low, R"(" stop-opacity=")", lowOpacity, R"("/></linearGradient>)",
               Path(outline, Put("url(#", name, ")")));
}
// So many things, each at a place of its own in the picture's width and down to `depth`.
template <class Shape>
std::string Scattered(int count, int seed, std::uint32_t depth, Shape shape) {
    std::string all;
    for (int i = 0; i < count; i++) all += shape(Pick(i, seed, 1920), Pick(i, seed + 1, depth), Pick(i, seed + 2, 5));
    return all;
}

std::string Sky(const Weather& weather, const Light& light, int variant, bool isNight) {
    std::string sky = Ramp("sky", Block(0, 0, width, horizon), light.skyTop, 1, light.skyLow, 1);
    if (weather.name == "Clear") {
        const double x = 560 + 200 * variant;
        if (isNight)
            sky += Path(Scattered(70, 20, 380, [](double sx, double sy, double size) { return Disc(sx, sy, 2 + size / 2); }), Paper, 0.7);
        sky +=
            Path(Disc(x, 150, 96), isNight ? Paper : "#FFF3B8", isNight ? 0.1 : 0.4) + Path(Disc(x, 150, 60), isNight ? Paper : "#FFD23F");
    }
    for (int i = 0; i < weather.clouds; i++) {
        // Each cloud gets an equal share of the width and is shifted within it, so that they don't
        // all gather in one place: with 8 clouds a share is 240, and a pick of 5 shifts by 120.
        const double x = (i + 0.1 * Pick(i, variant, 8)) * width / weather.clouds - 100, y = 90 + Pick(i, variant + 30, 170);
        const double size = 1 + 0.25 * Pick(i, variant + 40, 4);
        sky += Put("<g transform=\"translate(", x, " ", y, ") scale(", size, ")\">",
                   Path("M0 0a34 34 0 0 1 10-66a56 56 0 0 1 104-18a42 42 0 0 1 68 22a31 31 0 0 1 2 62Z", light.cloud, 0.85), "</g>");
    }
    return sky;
}

// What lies behind the stand: a wood, a town, mountains, a city, an arch.
std::string Distance(int variant, std::string_view colour) {
    std::string outline;
    const auto along = [&](int step, auto shape) {
        for (int x = -40; x < width + 40; x += step) outline += shape(static_cast<double>(x), static_cast<double>(Pick(x, variant, 100)));
    };
    if (variant == 0) along(70, [](double x, double by) { return Disc(x, 490 - by * 0.6, 64) + Block(x - 40, 480, 80, 140); });
    if (variant == 1) along(110, [](double x, double by) { return Put("M", x, " 620V", 440 - by, "l55-50l55 50V620Z"); });
    if (variant == 2) along(300, [](double x, double by) { return Put("M", x - 380, " 620L", x, " ", 290 - by, "L", x + 380, " 620Z"); });
    // The towers are 400 high whatever their top, so a by of 99 leaves the foot at about 572,
    // above the horizon. The stand of this variant covers that, as it reaches from 360 to 620 over
    // the whole width.
    if (variant == 3) along(84, [](double x, double by) { return Block(x, 340 - by * 1.7, 76, 400); });
    // The arch is a stroke, not a filled outline. Its top is at y 110, and its ends at 420 vanish
    // behind the stand, which begins at 312 there.
    return variant == 4 ? Line("M260 420Q960 -200 1660 420", colour, 26) : Path(outline, colour);
}

// The greater the variant, the higher and wider.
std::string Stand(int variant, bool isNight, bool isWhite) {
    constexpr std::array<std::string_view, 5> shirts{"#F1E0BD", Tomato, "#FFD23F", "#8ED36B", "#3C9BE8"};
    constexpr std::array<std::string_view, 5> roofs{"#8A5A2B", Brick, "#1E62B0", Moss, "#DCE4E8"};
    constexpr double rowHeight = 24, foot = 586;
    const int rows = std::array{3, 5, 6, 8, 10}.at(variant);
    const double side = std::array{520.0, 260.0, 0.0, 0.0, 0.0}.at(variant);
    // The top follows from the number of rows: 586 - 3 * 24 - 34 = 480 for the smallest stand, 312
    // for the largest.
    const double top = foot - rows * rowHeight - 34, span = width - 2 * side;
    std::array<std::string, shirts.size()> crowd;
    // Spectators are sorted by shirt colour, which makes five paths in all. Every twelfth seat
    // stays free as an aisle, and odd rows are shifted by 8 so that heads don't stand in columns.
    for (int row = 0; row < rows; row++)
        for (int seat = 1; seat < span / 26 - 1; seat++)
            if (seat % 12 != 0 && Pick(seat, row, static_cast<std::uint32_t>(3 + variant)) > 0)
                crowd.at(Pick(seat, row + 20, shirts.size())) += Disc(side + seat * 26 + row % 2 * 8, foot - 14 - row * rowHeight, 8);
    std::string stand = Path(Block(side, top, span, horizon - top), isNight ? "#0A2D2C" : "#14493E");
    for (std::size_t i = 0; i < shirts.size(); i++) stand += Path(crowd[i], shirts[i], isNight ? 0.5 : 0.75);
    const double sag = variant > 2 ? 70 : 0;
    // A quadratic curve goes down half as far as its control point, so 2 * sag there lowers the
    // middle by sag. Both edges bend alike and the roof is equally thick throughout; without sag
    // it is a plain bar.
    const auto roof = [&](double thickness) {
        return Put("M", side - 30, " ", top - 30 - sag, "q", span / 2 + 30, " ", sag * 2, " ", span + 60, " 0v", thickness, "q",
                   -span / 2 - 30, " ", sag * 2, " ", -span - 60, " 0Z");
    };
    // Fills the gap between the raised ends of a hanging roof and the top of the stand. It spans 0
    // to 1920, which fits because the variants with a sag have no side.
    if (sag > 0) stand += Path(Put("M0 ", top - sag, "Q960 ", top + sag, " 1920 ", top - sag, "V", top + 2, "H0Z"), "#0A2D2C");
    stand += Path(roof(36), roofs.at(variant)) + Path(roof(36), Night, isNight ? 0.45 : 0);
    if (isWhite) stand += Path(roof(14), "#F4FAFC");
    // Eight boards of 240 fill the width of 1920; each is drawn 238 wide, so a thin line of the
    // stand shows between them.
    for (int board = 0; board < 8; board++)
        stand +=
            Path(Block(board * 240, foot, 238, horizon - foot), board % 2 ? Moss : shirts.at(Pick(board, variant, 3)), isNight ? 0.8 : 1);
    return stand;
}

// Far enough from the edge for the panels to cover the lamps, on a long phone as on a tablet, which crops the sides.
constexpr double mastPlace = 336;

std::string Masts(bool isNight) {
    std::string masts;
    for (const double x : {mastPlace, width - mastPlace}) {
        std::string lamps;
        // Four lamps in each of two rows, 28 apart: the offsets from the mast are -42, -14, 14 and
        // 42, within the panel's 58 to either side.
        for (int lamp = 0; lamp < 8; lamp++) lamps += Disc(x - 42 + lamp % 4 * 28, lamp < 4 ? 137 : 165, 10);
        masts += Path(Block(x - 7, 180, 14, horizon - 180) + Block(x - 58, 118, 116, 66), "#12332B") +
                 Path(lamps, isNight ? "#FFF6D8" : "#A9C0CA");
    }
    return masts;
}

std::string Turf(bool isNight, bool isWhite) {
    std::string stripes;
    // Each stripe is 150 wide at the horizon and 520 at the lower edge, counted from the middle,
    // which gives the perspective. Steps of 2 leave every other one bare.
    for (int i = -7; i < 8; i += 2) stripes += Put("M", 960 + i * 150, " ", horizon, "h150L", 960 + (i + 1) * 520, " 1080h-520Z");
    return Path(Block(0, horizon, width, height - horizon), isNight ? "#1F7444" : "#2F9A57") + Path(stripes, "#FFFFFF", 0.07) +
           Ramp("frost", Block(0, horizon, width, height - horizon), "#F4FAFC", isWhite ? 0.8 : 0, "#F4FAFC", isWhite ? 0.3 : 0) +
           Line("M0 646H1920M960 646V1080M490 860a470 120 0 0 0 940 0a470 120 0 0 0-940 0", "#FFFFFF", 6, 0.5);
}

std::string Air(const Weather& weather, const Light& light) {
    if (weather.name == "Rain")
        return Path(Block(0, 0, width, height), light.skyTop, 0.25) +
               Line(Scattered(220, 50, 1080,
                              [](double x, double y, double size) { return Put("M", x, " ", y, "l", -10 - size * 2, " ", 40 + size * 8); }),
                    "#DCE8EC", 3, 0.4);
    if (weather.name == "Snow")
        return Path(Scattered(240, 60, 1080, [](double x, double y, double size) { return Disc(x, y, 3 + size); }), "#FFFFFF", 0.8);
    // Both halves of the fog have the same colour and an opacity of 0.7 at the horizon, so no seam
    // shows where they meet.
    if (weather.name == "Fog")
        return Ramp("high", Block(0, 0, width, horizon), light.skyLow, 0.15, light.skyLow, 0.7) +
               Ramp("low", Block(0, horizon, width, height - horizon), light.skyLow, 0.7, light.skyLow, 0.1) +
               Line("M-40 400H620M1100 470H1960M300 560H1300M-40 700H500M1240 680H1960", light.cloud, 64, 0.28);
    return {};
}

}  // namespace

std::optional<std::string> Stadium(std::string_view weatherName, std::int32_t variant, bool isNight) {
    const auto weather = std::ranges::find(weathers, weatherName, &Weather::name);
    if (weather == std::end(weathers) || variant < 0) return std::nullopt;
    // Must come before the layers, since Stand looks its sizes up with at(), which throws beyond
    // 4. A variant of 7 becomes 2.
    variant %= 5;
    const Light& light = isNight ? weather->night : weather->day;
    const bool isWhite = weather->name == "Snow";
    // The order is the depth: the masts come before the stand, so that it can hide their feet, and
    // the turf comes last.
    std::string body = Sky(*weather, light, variant, isNight) + Distance(variant, light.far) + Masts(isNight) +
                       Stand(variant, isNight, isWhite) + Turf(isNight, isWhite);
    // The beams begin 60 to either side of the masts, at 336 and 1584; whoever moves mastPlace
    // must move these numbers too.
    if (isNight) body += Ramp("beams", "M276 150H396L1280 1080H480ZM1644 150H1524L640 1080H1440Z", "#FFF6D8", 0.3, "#FFF6D8", 0);
    // Dark at the foot, where the buttons stand.
    body += Air(*weather, light) + Ramp("foot", Block(0, 680, width, 400), Night, 0, Night, 0.6);
    return Svg(width, height, body, 1280);  // it is only ever a backdrop
}
