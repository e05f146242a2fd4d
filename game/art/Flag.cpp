/*
 * Turns a nation number into a small SVG flag by reading a one-line design string from FlagTable.
 * Flag cuts the design at its spaces: the first token gives the background bands, and the later
 * ones go one at a time through Draw, which parses a token with Read and picks a helper that
 * returns SVG text. That text is appended in token order, so later charges paint over earlier
 * ones. Coordinates are units on a 60 by 40 canvas with y growing downward, where the coloured
 * field runs from 3 to 57 across and 3 to 37 down. The helpers keep no state between calls.
 */
#include "art/Drawing.h"
#include "art/FlagTable.h"
#include "art/Recipes.h"
#include "base/Numbers.h"
#include "base/Split.h"

using namespace Drawing;

namespace {

// Letters are case-sensitive: 'r' and 'R' give two different reds. White has no case of its own,
// so 'w' gets it through the default, as do the ' ' that Read supplies for a missing colour and a
// letter not listed here. The result views a string literal, so it stays valid after the call and
// can be kept in a Band.
std::string_view Colour(char letter) {
    switch (letter) {
        case 'r':
            return "#C8202F";
        case 'R':
            return "#8C1B2B";
        case 'o':
            return "#F2882D";
        case 'y':
            return "#FFD23F";
        case 'g':
            return "#1F8A4C";
        case 'G':
            return "#0B5B3A";
        case 't':
            return "#18A0B5";
        case 's':
            return "#62AEE6";
        case 'b':
            return "#2157B0";
        case 'n':
            return "#14306B";
        case 'k':
            return "#1B2222";
        case 'z':
            return "#8A5A2B";
        case 'a':
            return "#B4C0C4";
        default:
            return "#FFFFFF";
    }
}

// The text in more lands inside the tag, right after the closing quote of fill. It has to be
// complete attributes starting with a space, as the transforms built by Crescent and Draw are.
std::string Shape(std::string_view d, char colour, std::string_view more = "") {
    return Put(R"(<path d=")", d, R"(" fill=")", Colour(colour), R"(")", more, "/>");
}
// Unlike Shape and Disc, this takes the finished fill value and not a colour letter, so callers
// pass the letter through Colour first.
std::string Box(std::string_view fill, double x, double y, double w, double h) {
    return Put(R"(<rect x=")", x, R"(" y=")", y, R"(" width=")", w, R"(" height=")", h, R"(" fill=")", fill, R"("/>)");
}
std::string Disc(char colour, double x, double y, double r) {
    return Put(R"(<circle cx=")", Fixed(x, 1), R"(" cy=")", Fixed(y, 1), R"(" r=")", Fixed(r, 1), R"(" fill=")", Colour(colour), R"("/>)");
}
// Points on two circles in turn: stars and suns. The first one points up.
std::string Spikes(double x, double y, double outer, double inner, int count) {
    std::string d;
    // Even steps lie on the outer circle and odd ones on the inner, so count is the number of tips
    // and the path has twice as many points: 10 for a five-pointed star.
    for (int i = 0; i < 2 * count; ++i) {
        // Subtracting 0.5 starts at minus a quarter turn, which is straight up because y grows
        // downward. With count 5 the steps are 36 degrees: i = 0 is the top tip at -90 degrees, i
        // = 1 an inner point at -54. The cast keeps the division from being done in integers,
        // which would collapse the angles.
        const double angle = (i / static_cast<double>(count) - 0.5) * std::numbers::pi, r = i % 2 ? inner : outer;
        // The first point has to be a move and the others lines, or the path data would not be
        // valid.
        d += Put(i ? "L" : "M", Fixed(x + r * std::cos(angle), 1), " ", Fixed(y + r * std::sin(angle), 1));
    }
    // Closing the path draws the last edge, from the final inner point back to the top tip.
    return d += "Z";
}
// One path made of two large arcs that share their end points. The first runs round the left side
// of the outer circle, the second comes back along a smaller circle, which leaves a crescent open
// to the right. A turn in degrees rotates it about (x, y): -90 makes it open upward and 180 to the
// left.
std::string Crescent(char colour, double x, double y, double r, double turn) {
    // The tips must lie on the outer circle, and they do because 0.69 and 0.724 squared add up to
    // about 1. The hole, of radius 0.8 r, then has its centre about 0.35 r to the right of x. For
    // r = 10 the outer edge reaches 10 left of x and the hole about 4.5, so the crescent is about
    // 5.5 thick there.
    const double tip = 0.69 * r, side = 0.724 * r, hole = 0.8 * r;
    // A raw string ends at the first closing parenthesis followed by a quote, so the opening
    // literal stops just after the parenthesis of rotate. The ordinary literal at the end supplies
    // the closing parenthesis and the quote of the attribute. UnionFlag and the badge case in Draw
    // build their transforms the same way.
    const std::string more = turn != 0 ? Put(R"( transform="rotate()", turn, " ", x, " ", y, ")\"") : "";
    // The flags before each end point are large-arc and sweep. Both arcs take the long way round,
    // and the sweep changes from 0 to 1 because the second arc travels back from the lower tip to
    // the upper one. With equal sweeps the hole would bulge to the wrong side.
    return Shape(Put("M", Fixed(x + tip, 2), " ", Fixed(y - side, 2), "A", r, " ", r, " 0 1 0 ", Fixed(x + tip, 2), " ", Fixed(y + side, 2),
                     "A", Fixed(hole, 2), " ", Fixed(hole, 2), " 0 1 1 ", Fixed(x + tip, 2), " ", Fixed(y - side, 2), "Z"),
                 colour, more);
}
// The layers are drawn in a fixed box of 54 by 34, the size of the whole field, then stretched to
// w by h with a separate factor for each axis. A 27 by 17 canton gets 0.5 for both, and 54 by 34
// gets 1. The scale applies before the translation, so x and y stay in canvas units. Layer order
// matters: background, white diagonals, red diagonals, white cross, red cross.
std::string UnionFlag(double x, double y, double w, double h) {
    return Put(R"(<g transform="translate()", x, " ", y, ") scale(", Fixed(w / 54, 3), " ", Fixed(h / 34, 3), ")\">",
               Shape("M0 0H54V34H0Z", 'n'), Shape("M0 0H6.5L54 30V34H47.5L0 4ZM54 0V4L6.5 34H0V30L47.5 0Z", 'w'),
               Shape("M0 0H2.6L54 32.4V34H51.4L0 1.6ZM54 0V1.6L2.6 34H0V32.4L51.4 0Z", 'r'), Shape("M0 11H54V23H0ZM21 0H33V34H21Z", 'w'),
               Shape("M0 13.5H54V20.5H0ZM23.5 0H30.5V34H23.5Z", 'r'), "</g>");
}
// Badges in a box from -10 to 10.
std::string_view Badge(char kind) {
    // New outlines should fill the same box around the origin, since Draw scales on that
    // assumption. The letter also has to be one that Draw does not handle in a case of its own, or
    // it will not get here.
    switch (kind) {
        case 'E':
            return "M0 -5L-1.5 -9L-5 -9.5L-6 -7.5L-3.5 -7L-3 -4L-9 -8L-10 -3L-9 2L-6 5L-3.5 3L-3 6L-1.5 7L0 10L1.5 7L3 6L3.5 3L6 5L9 2L10 "
                   "-3L9 -8L3 -4L3.5 -7L6 -7.5L5 -9.5L1.5 -9Z";
        case 'L':
            return "M0 -10L2 -6L4.5 -7.5L3.8 -1.5L7 -4.5L7.6 -2.6L10 -3L9 0.5L10 1.5L4.5 5.5L5 7.5L0.7 6.8V10H-0.7V6.8L-5 7.5L-4.5 5.5L-10 "
                   "1.5L-9 0.5L-10 -3L-7.6 -2.6L-7 -4.5L-3.8 -1.5L-4.5 -7.5L-2 -6Z";
        case 'A':
            return "M0 -10L3 -6H1.8L6 -2H3.5L8.5 3H4L10 7H1.2V10H-1.2V7H-10L-4 3H-8.5L-3.5 -2H-6L-1.8 -6H-3Z";
        case 'D':
            return "M-10 -3L-7 -6.5L-4 -6L-3 -3L1 -4L3 -8L5 -4L8 -5L10 -8L9 -2L7 1L8.5 7H6L4.5 3L0 2.5L-1 7H-3.5L-3.5 2L-6 4L-8.5 3L-5.5 "
                   "0.5L-6 -2Z";
        // This outline is what the letter 'W' in the table gets, and also what a kind unknown to
        // both Draw and this switch ends up with.
        default:
            return "M-10 -4L-3 -2L0 -7L3 -2L10 -4L4 3L2 8H-2L-4 3Z";
    }
}

// One parsed drawing token. The view in rest points into the token and so into the table's
// literals; nothing is copied. Path charges use rest, because a path does not fit into five
// numbers, while the others that take parameters use size.
struct Charge {
    char kind, colour;
    std::string_view rest;       // behind the first comma
    std::array<double, 5> size;  // the same, as numbers
};

// The token must not be empty, as its first character is read without a check. Example:
// "cy,30,19,3,-90" gives kind 'c', colour 'y' and sizes 30, 19, 3, -90, 0.
Charge Read(std::string_view token) {
    // The second character is taken as it is. In "J,3,3,27,17" that is the comma, which does no
    // harm because the 'J' case does not use the colour.
    Charge charge{.kind = token[0], .colour = token.size() > 1 ? token[1] : ' ', .rest = {}, .size = {}};
    const std::size_t comma = token.find(',');
    // Tokens such as "Nw" or "Tk" have fixed geometry and end here, with an empty rest and sizes
    // of zero.
    if (comma == token.npos) return charge;
    charge.rest = token.substr(comma + 1);
    const std::vector<std::string> sizes = Split(charge.rest, ',');
    // Numbers that are left out stay 0, which callers rely on: a crescent without a fourth number
    // is not turned. Pieces after the fifth are ignored.
    for (std::size_t i = 0; i < std::min(sizes.size(), charge.size.size()); i++) ReadNumber(sizes[i], charge.size[i]);
    return charge;
}

// Returns the SVG text for one token. The first letter selects the case, and the cases are
// case-sensitive: 'o' is a single disc, 'O' a ring of them. Letters without a case are treated as
// badges.
std::string Draw(std::string_view token) {
    const Charge charge = Read(token);
    const auto [kind, colour, rest, size] = charge;
    // A second colour exists only in tokens without parameters, as in "Nwr". In "ow,30,20,7" the
    // third character is the comma, so the check on rest keeps it from being read as a colour.
    const char inner = token.size() > 2 && rest.empty() ? token[2] : ' ';
    // The first two are a position, while the meaning of the other three depends on the case:
    // width and height for 'r' and 'J', radius and turn for 'c', ring radius, disc radius and disc
    // count for 'O'.
    const auto [x, y, a, b, c] = size;
    switch (kind) {
        // A cross with its upright left of the middle, from 18 to 28. The optional inner cross is
        // 3 units narrower on each side and has to come second to lie on top: "Nwr" is red edged
        // with white.
        case 'N':
            return Put(Shape("M3 15H57V25H3ZM18 3H28V37H18Z", colour), inner == ' ' ? "" : Shape("M3 18H57V22H3ZM21 3H25V37H21Z", inner));
        // The centred counterpart of 'N': the upright runs from 26 to 34 around the middle at 30,
        // and the inner cross is 2.6 wide.
        case '+':
            return Put(Shape("M3 16H57V24H3ZM26 3H34V37H26Z", colour),
                       inner == ' ' ? "" : Shape("M3 18.7H57V21.3H3ZM28.7 3H31.3V37H28.7Z", inner));
        case 'x':
            return Shape("M3 3H9L57 33.2V37H51L3 6.8ZM57 3V6.8L9 37H3V33.2L51 3Z", colour);
        case 'T':
            return Shape("M3 3L27 20L3 37Z", colour);
        case 'J':
            return UnionFlag(x, y, a, b);
        case 'r':
            return Box(Colour(colour), x, y, a, b);
        case 'o':
            return Disc(colour, x, y, a);
        // The two star cases differ in inner radius and point count. A smaller factor gives
        // thinner tips, so 0.42 with five points is sharper than 0.58 with six.
        case '*':
            return Shape(Spikes(x, y, a, a * 0.42, 5), colour);
        case '6':
            return Shape(Spikes(x, y, a, a * 0.58, 6), colour);
        case 's':
            return Put(Shape(Spikes(x, y, a, a * 0.66, 14), colour), Disc(colour, x, y, a * 0.62));
        case 'c':
            return Crescent(colour, x, y, a, b);
        // Places c discs evenly on a circle, the first at the top. "Oy,23,24.5,7.5,1.4,10" gives
        // ten discs of radius 1.4, starting at (23, 17) and 36 degrees apart. As c is a double,
        // the division keeps its fraction; when c is 0 the loop does not run, so there is no
        // division by zero.
        case 'O': {
            std::string ring;
            for (int i = 0; i < c; ++i) {
                const double angle = (2 * i / c - 0.5) * std::numbers::pi;
                ring += Disc(colour, x + a * std::cos(angle), y + a * std::sin(angle), b);
            }
            return ring;
        }
        // A space would end the token, so paths in the table separate their numbers with commas,
        // which become spaces here. The replacement needs its own string because rest is a view
        // into constant table text.
        case 'p': {
            std::string d(rest);
            std::replace(d.begin(), d.end(), ',', ' ');
            return Shape(d, colour);
        }
        // Badges fill a box from -10 to 10, so the third number is half the wanted size.
        // "Ek,30,20,13" scales by 1.3 and reaches from 17 to 43 across.
        default:
            return Shape(Badge(kind), colour, Put(R"( transform="translate()", x, " ", y, ") scale(", Fixed(a / 10, 2), ")\""));
    }
}

}  // namespace

// Returns the complete SVG, or nullopt when the number has no entry in FlagTable. The number is
// the plain array index, so valid values run from 0 to the table size minus 1.
std::optional<std::string> Flag(std::int32_t nation) {
    if (nation < 0 || static_cast<std::size_t>(nation) >= FlagTable.size()) return std::nullopt;
    // This is a view, so consuming it token by token below moves its start and leaves the table
    // unchanged.
    std::string_view design = FlagTable[nation];
    // Cuts off and returns the next token, moving design past it and the space behind it. For "hr
    // Nw" it returns "hr" and leaves "Nw", then returns "Nw" and leaves nothing. The last token
    // has no space after it, so the min stops the removal at the end of the text. Two spaces in a
    // row would produce an empty token, which Read cannot take.
    const auto next = [&design] {
        const std::string_view token = design.substr(0, design.find(' '));
        design.remove_prefix(std::min(design.size(), token.size() + 1));
        return token;
    };

    // The background token has to be taken before the drawing loop, which would otherwise hand it
    // to Draw as a charge. Its first letter is the layout passed to Bands, and the rest describes
    // the bands.
    const std::string_view field = next();
    std::vector<Band> bands;
    for (char c : field.substr(1)) {
        // A digit from 1 to 9 sets the share of the band just added, so it must follow a colour
        // letter; at the start there would be no band to change. "hs5w1k3w1s5" gives five bands
        // with shares 5, 1, 3, 1, 5. A band without a digit keeps the default share from Band.
        if (c >= '1' && c <= '9')
            bands.back().share = c - '0';
        else
            bands.push_back({Colour(c)});
    }
    // With a single band the field is filled with the colour directly, and no definition is
    // written.
    const bool plain = bands.size() == 1;
    // The name g1 must match the url(#g1) used as the fill of the field below.
    std::string body = plain ? "" : Put("<defs>", Bands("g1", bands, field[0]), "</defs>");
    // The outer rectangle starts at .75, half its stroke width, so the outline reaches exactly to
    // the edge of the 60 by 40 canvas. The second rectangle is the field. Nothing here clips the
    // charges to it, so the coordinates in the table have to stay inside it themselves.
    body += Put(R"(<rect x=".75" y=".75" width="58.5" height="38.5" rx="6" fill=")", Paper, R"(" stroke=")", Night,
                R"(" stroke-opacity=".35" stroke-width="1.5"/><rect x="3" y="3" width="54" height="34" rx="2" fill=")",
                plain ? bands[0].colour : "url(#g1)", R"("/>)");
    while (!design.empty()) body += Draw(next());
    return Svg(60, 40, body);
}
