/*
 * Turns the digits of a formation's name into an SVG pitch: each digit becomes a row of coloured
 * dots, spread across and up the grass and laid over its markings.
 */
#include "art/Drawing.h"
#include "art/Recipes.h"

using namespace Drawing;

std::optional<std::string> Formation(std::string_view name) {
    std::vector<int> lines;
    for (char c : name)
        if (c >= '1' && c <= '9') lines.push_back(c - '0');
    // At least two lines, which also keeps the division for step from being by zero. "4-3-3" adds
    // up to 10 and passes, "4-4-3" gives 11 and yields nothing.
    if (lines.size() < 2 || std::accumulate(lines.begin(), lines.end(), 0) != 10) return std::nullopt;

    std::string dots = R"(<circle cx="48" cy="80" r="5" fill="#E8A317"/>)";
    const double step = 50.0 / static_cast<double>(lines.size() - 1);
    for (std::size_t line = 0; line < lines.size(); ++line) {
        const std::string_view colour = line == 0 ? "#3C9BE8" : line + 1 == lines.size() ? Tomato : "#FFD23F";
        const int players = lines[line];
        for (int i = 0; i < players; ++i) {
            const double place = (i + 0.5) / players - 0.5;  // from the middle; wings stand a little further forward
            // The first of four has place -0.375 and so x = 48 - 24.75 = 23.25. A pair gets the
            // narrower 54 and stands at 34.5 and 61.5.
            const double x = 48 + place * (players > 2 ? 66 : 54), y = 67 - step * static_cast<double>(line) - 12 * place * place;
            dots += Put(R"(<circle cx=")", Fixed(x, 1), R"(" cy=")", Fixed(y, 1), R"(" r="5" fill=")", colour, R"("/>)");
        }
    }
    return Svg(
        96, 96,
        Put(R"(<rect x="8" y="4" width="80" height="92" rx="10" fill=")", Rope, R"("/><rect x="8" width="80" height="92" rx="10" fill=")",
            Paper, R"("/><rect x="13" y="5" width="70" height="82" rx="6" fill="#288649"/>)",
            R"(<path d="M13 46H83M34 5V13H62V5M34 87V77H62V87" fill="none" stroke="#fff" stroke-opacity=".45" stroke-width="2.5"/>)",
            R"(<circle cx="48" cy="46" r="10" fill="none" stroke="#fff" stroke-opacity=".45" stroke-width="2.5"/>)", dots));
}
