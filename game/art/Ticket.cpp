/*
 * Builds the SVG backgrounds of a ticket and of a title ribbon for any size asked for. Each is a
 * stack of paths from back to front whose coordinates come from the width and height, while
 * corners, bites and folds keep fixed sizes.
 */
#include "art/Drawing.h"
#include "art/Recipes.h"

using namespace Drawing;

std::string Ticket(double w, double h, double tear, double head, std::optional<Burst> burst) {
    const double r = 22, k = 30;
    // Under a head the paper begins square, or it would gleam along the head's round corners.
    const std::string left = head > 0 ? Put("V", head / 2, "Z") : Put("V", k, "Q0 0 ", k, " 0Z");
    const std::string top = head > 0 ? Put("M0 ", head / 2, "H", w) : Put("M", k, " 0H", w - k, "Q", w, " 0 ", w, " ", k);
    // Runs clockwise from the top, with a bite of radius 22 on each side: a tear of 200 cuts from
    // 178 to 222. To keep the path in order, tear must lie between 52 and h - 52.
    const std::string outline = Put(top, "V", tear - r, "A", r, " ", r, " 0 0 0 ", w, " ", tear + r, "V", h - k, "Q", w, " ", h, " ", w - k,
                                    " ", h, "H", k, "Q0 ", h, " 0 ", h - k, "V", tear + r, "A", r, " ", r, " 0 0 0 0 ", tear - r, left);
    // The same outline, 10 lower and darker, shows as the paper's edge; hence the picture's height
    // of h + 10.
    std::string body = Put(R"(<path d=")", outline, R"-(" transform="translate(0 10)" fill=")-", Rope, R"("/><path d=")", outline,
                           R"(" fill=")", Paper, R"("/>)");
    if (burst) {
        body += Put(R"(<rect y=")", head, R"(" width=")", w, R"(" height=")", burst->height, R"(" fill="#C9E6CB"/>)");
        body += Rays(0, head, w, burst->height, burst->x, burst->y, 18, "#fff", 0.4);
    }
    if (head > 0)
        body += Put(R"(<path d="M0 )", head, "V", k, "Q0 0 ", k, " 0H", w - k, "Q", w, " 0 ", w, " ", k, "V", head, R"(Z" fill=")", Moss,
                    R"("/>)");
    body += Put(R"(<path d="M)", r + 20, " ", tear, "H", w - r - 20, R"(" stroke=")", Rope,
                R"(" stroke-width="5" stroke-dasharray="5 15" stroke-linecap="round"/>)");
    return Svg(w, h + 10, body);
}

// The tails reach 16 below the band, so the picture is h + 16 high. Their notch lies midway
// between 22 and h + 16: at 51 for an h of 64.
std::string Ribbon(double w, double h) {
    return Svg(
        w, h + 16,
        Put(R"(<path d="M0 22H80V)", h + 16, "H0L26 ", (h + 38) / 2, "ZM", w, " 22H", w - 80, "V", h + 16, "H", w, "L", w - 26, " ",
            (h + 38) / 2, R"(Z" fill=")", Brick, R"("/><path d="M50 )", h, "H80V", h + 16, "ZM", w - 50, " ", h, "H", w - 80, "V", h + 16,
            R"(Z" fill=")", Night, R"("/><path d="M62 0H)", w - 62, "Q", w - 50, " 0 ", w - 50, " 12V", h, R"(H50V12Q50 0 62 0Z" fill=")",
            Tomato, R"("/><path d="M62 0H)", w - 62, "Q", w - 50, " 0 ", w - 50, R"( 12H50Q50 0 62 0Z" fill="#fff" fill-opacity=".3"/>)"));
}
