/*
 * Draws club crests as layered SVG. Crest chooses the shield, emblem, colours, field and rim from
 * an id, while LegendCrest and BlankCrest use fixed choices; all three fill a Design and hand it
 * to Draw, which builds the text. The choices are indexes into the tables below, so reordering or
 * extending a table changes the crests of existing ids.
 */
#include "art/Drawing.h"
#include "art/Recipes.h"

using namespace Drawing;

namespace {

// Outlines for a box 128 wide, each drawn three times by Draw: as shadow, as rim and, made
// smaller, as the field. The round one ends its arc at 63.9 instead of 64, because an SVG arc that
// ends where it starts isn't drawn. LegendCrest and BlankCrest rely on the positions 5 and 0.
constexpr std::array<std::string_view, 8> Shields{{
    "M64 5C80 13 98 15 114 13V62C114 92 92 112 64 123C36 112 14 92 14 62V13C30 15 48 13 64 5Z",
    "M64 5A59 59 0 1 1 63.9 5Z",
    "M22 8H106Q114 8 114 16V66C114 95 91 113 64 123C37 113 14 95 14 66V16Q14 8 22 8Z",
    "M58 7Q64 3 70 7L109 30Q115 34 115 41V87Q115 94 109 98L70 121Q64 125 58 121L19 98Q13 94 13 87V41Q13 34 19 30Z",
    "M64 5C101 9 115 34 115 62V107Q115 119 103 119H25Q13 119 13 107V62C13 34 27 9 64 5Z",
    "M12 11Q28 20 40 9Q64 1 88 9Q100 20 116 11Q110 38 116 60C119 92 92 112 64 123C36 112 9 92 12 60Q18 38 12 11Z",
    "M57 8Q64 2 71 8L119 57Q125 64 119 71L71 120Q64 126 57 120L9 71Q3 64 9 57Z",
    "M34 8H94L120 34V80C120 100 92 108 64 123C36 108 8 100 8 80V34Z",
}};

// In a 64 x 64 box; @ stands for the emblem's colour, ~ for the colour of cut-out details.
constexpr std::array<std::string_view, 20> Emblems{{
    R"(<circle cx="32" cy="32" r="26" fill="@"/><path d="M32 22L42 29.5L38 41H26L22 29.5Z" fill="~"/><path d="M32 22V8M42 29.5L55 24M38 41L46 53M26 41L18 53M22 29.5L9 24" stroke="~" stroke-width="4"/>)",
    R"(<path d="M32 4L40 23L60 25L45 38L50 58L32 47L14 58L19 38L4 25L24 23Z" fill="@"/>)",
    R"(<path d="M28 16H36V50C44 49 50 44 51 37L46 39L52 26L60 36L56 36C55 50 45 59 32 60C19 59 9 50 8 36L4 36L12 26L18 39L13 37C14 44 20 49 28 50Z" fill="@"/><path d="M20 20H44V27H20Z" fill="@"/><circle cx="32" cy="11" r="8" fill="@"/><circle cx="32" cy="11" r="3.5" fill="~"/>)",
    R"(<path d="M10 8H20V15H27V8H37V15H44V8H54V26L49 31V58H15V31L10 26Z" fill="@"/><path d="M26 58V46Q26 39 32 39Q38 39 38 46V58ZM29 24H35V33H29Z" fill="~"/>)",
    R"(<path d="M32 3C38 10 44 10 46 18C54 20 56 30 50 36C54 44 46 50 36 48L34 61H30L28 48C18 50 10 44 14 36C8 30 10 20 18 18C20 10 26 10 32 3Z" fill="@"/><path d="M32 16V50M32 30L42 22M32 40L42 34M32 30L22 22M32 40L22 34" stroke="~" stroke-width="3"/>)",
    R"(<path d="M34 4V40H58Q52 30 34 4ZM30 10V40H10Q20 28 30 10Z" fill="@"/><path d="M4 44H60Q56 58 44 58H20Q8 58 4 44Z" fill="@"/>)",
    R"(<path d="M3 56L24 14L34 32L42 20L61 56Z" fill="@"/><path d="M24 14L31 27L26 32L22 27L17 30Z" fill="~"/>)",
    R"(<path d="M38 2L12 36H29L24 62L52 26H35Z" fill="@"/>)",
    R"(<path d="M27 3H37L39 11L46 14L53 10L60 17L55 25L58 31L64 32L57 39L53 47L57 55L50 60L42 55L37 57L34 63H26L24 55L17 52L10 56L4 49L8 41L5 34L0 27L7 25L10 18L6 11L13 5L21 10L26 8Z" fill="@"/><circle cx="32" cy="32" r="11" fill="~"/>)",
    R"(<path d="M4 18L16 32L32 8L48 32L60 18L54 50H10Z" fill="@"/><path d="M11 54H53V60H11Z" fill="@"/><circle cx="32" cy="40" r="5" fill="~"/>)",
    R"(<path d="M6 6L20 18H44L58 6L56 34L32 60L8 34Z" fill="@"/><path d="M16 28L27 34L20 38ZM48 28L37 34L44 38ZM27 50H37L32 58Z" fill="~"/>)",
    R"(<path d="M3 10C4 26 12 30 20 30L24 54L32 60L40 54L44 30C52 30 60 26 61 10C56 19 48 19 42 18H22C16 19 8 19 3 10Z" fill="@"/><circle cx="25" cy="31" r="3" fill="~"/><circle cx="39" cy="31" r="3" fill="~"/><path d="M27 49H37" stroke="~" stroke-width="4"/>)",
    R"(<path d="M25 22H39L45 60H19Z" fill="@"/><path d="M22 12L32 3L42 12V24H22Z" fill="@"/><path d="M28 13H36V20H28ZM23 34H41L42 42H22Z" fill="~"/><path d="M18 14L2 8V22ZM46 14L62 8V22Z" fill="@"/>)",
    R"(<circle cx="32" cy="32" r="14" fill="@"/><path d="M32 1L37 13H27ZM32 63L37 51H27ZM1 32L13 27V37ZM63 32L51 27V37ZM10 10L22 15L15 22ZM54 10L42 15L49 22ZM10 54L22 49L15 42ZM54 54L42 49L49 42Z" fill="@"/>)",
    R"(<path d="M4 32Q24 6 46 26L60 14V50L46 38Q24 58 4 32Z" fill="@"/><circle cx="18" cy="29" r="3.5" fill="~"/><path d="M29 22Q36 32 29 42" stroke="~" stroke-width="4" fill="none"/>)",
    R"(<path d="M32 2L48 22H42L54 38H46L60 54H37V62H27V54H4L18 38H10L22 22H16Z" fill="@"/>)",
    R"(<circle cx="20" cy="20" r="16" fill="@"/><circle cx="20" cy="20" r="7" fill="~"/><path d="M30 36L36 30L60 54V60H52V54H46V48H42Z" fill="@"/>)",
    R"(<path d="M32 4C46 4 50 16 50 30C50 42 54 46 58 50H6C10 46 14 42 14 30C14 16 18 4 32 4Z" fill="@"/><path d="M24 54H40Q38 62 32 62Q26 62 24 54Z" fill="@"/><path d="M14 38H50" stroke="~" stroke-width="4"/>)",
    R"(<path d="M2 20Q10 8 18 20T34 20T50 20T62 18V28Q54 40 46 28T30 28T14 28T2 30ZM2 42Q10 30 18 42T34 42T50 42T62 40V50Q54 62 46 50T30 50T14 50T2 52Z" fill="@"/>)",
    R"(<path d="M2 14C16 12 26 18 30 28C34 14 46 6 62 6C58 12 56 16 50 20C48 38 38 46 26 46L14 60L16 44C12 40 12 36 16 32C14 24 10 18 2 14Z" fill="@"/>)",
}};

// Replaces every @ and ~, so an emblem can't use these characters for anything else. Colours are
// appended to a new text and not scanned again.
std::string Coloured(std::string_view emblem, std::string_view colour, std::string_view detail) {
    std::string text;
    for (char c : emblem) c == '@' ? text += colour : c == '~' ? text += detail : text += c;
    return text;
}

// Crest picks one of these six by number, so the count passed there must grow with this list.
// Plain and AlsoPlain both reach the default case in Draw, which gives two of the six values a
// shield without stripes.
enum Field { Plain, AlsoPlain, Halves, Bars, Hoops, Sash };

// Holds views and owns no text: what they point to must outlive the call of Draw, as the constant
// tables and literals used here do. A design that leaves out field is plain.
struct Design {
    std::string_view shield, emblem;
    Kit kit;
    std::uint32_t field = Plain;
    std::string_view rim;
};

std::string Draw(const Design& design) {
    const auto [main, second] = design.kit;
    std::string stripes;
    switch (design.field) {
        case Halves:
            stripes = Bands("g1", std::array<Band, 2>{{{main}, {second}}}, 'v');
            break;
        case Bars:
            // Five equal bands put the main colour at both edges.
            stripes = Bands("g1", std::array<Band, 5>{{{main}, {second}, {main}, {second}, {main}}}, 'v');
            break;
        case Hoops:
            stripes = Bands("g1", std::array<Band, 5>{{{main}, {second}, {main}, {second}, {main}}}, 'h');
            break;
        case Sash:
            // Shares of 4, 2 and 4 add up to 10, so the second colour runs from 0.4 to 0.6 of the
            // diagonal.
            stripes = Bands("g1", std::array<Band, 3>{{{main, 4}, {second, 2}, {main, 4}}}, 'd');
            break;
        default:
            break;
    }
    // Decides four things together: whether there is a gradient, what fills the field, whether a
    // disc lies behind the emblem and how large the emblem is.
    const bool plain = stripes.empty();
    // Keeps the 64-wide emblem centred on x = 64 at either size. On stripes it is 47.36 wide and
    // starts at 64 - 23.68 = 40.32; on a plain field it starts at 32. Its y is one less than its
    // x.
    const double scale = plain ? 1 : 0.74, at = 64 - 32 * scale;
    const std::string_view shield = design.shield;
    // Later pieces cover earlier ones: shadow, rim, field, disc, emblem. The field is scaled by
    // .87 about the centre (64, 64), which leaves the rim showing around it. The shadow lies 7
    // lower, so an outline that reaches 123 has its shadow end at 130, within the height of 132.
    // The gradient must be named g1, as the fill refers to it by that name.
    return Svg(
        128, 132,
        Put(plain ? "" : "<defs>", stripes, plain ? "" : "</defs>", R"(<path d=")", shield,
            R"-(" fill="#000" fill-opacity=".28" transform="translate(0 7)"/>)-", R"(<path d=")", shield, R"(" fill=")", design.rim,
            R"(" stroke=")", Night, R"(" stroke-opacity=".35" stroke-width="2.5"/>)",
            R"-(<g transform="translate(64 64) scale(.87) translate(-64 -64)"><path d=")-", shield, R"(" fill=")",
            plain ? main : "url(#g1)", R"("/></g>)",
            plain ? ""
                  : Put(R"(<circle cx="64" cy="64" r="33" fill=")", second, R"("/><circle cx="64" cy="64" r="29" fill=")", main, R"("/>)"),
            R"(<g transform="translate()", at, " ", at - 1, ") scale(", scale, ")\">", Coloured(design.emblem, second, main), "</g>"));
}

}  // namespace

std::string Crest(std::int32_t id) {
    const Kit kit = KitOf(id);
    // Compared as text, so these three must stay spelled as in the table of KitAt. A pale main
    // colour takes the kit's second colour as its rim instead of one of the two light rims.
    const bool pale = kit.main == "#F4F1E6" || kit.main == "#F7D9E3" || kit.main == "#8FC9EE";
    // Each feature has its own slot, so that two crests with the same shield can still differ in
    // the rest. Slot 2 is taken by KitOf. For the rim, 1 to 3 give Paper and 0 gives the other
    // colour.
    return Draw({.shield = Shields.at(Pick(id, 1, Shields.size())),
                 .emblem = Emblems.at(Pick(id, 3, Emblems.size())),
                 .kit = kit,
                 .field = Pick(id, 4, 6),
                 .rim = pale             ? kit.second
                        : Pick(id, 5, 4) ? Paper
                                         : "#F2C14E"});
}

std::string LegendCrest() {
    // A position in Emblems, which has to follow if entries are moved.
    constexpr std::size_t crown = 9;
    return Draw({.shield = Shields[5], .emblem = Emblems[crown], .kit = {"#3A2470", "#FFD23F"}, .rim = "#F2C14E"});
}

std::string BlankCrest() { return Draw({.shield = Shields[0], .emblem = Emblems[0], .kit = {"#8C9A97", "#DDE3DF"}, .rim = Paper}); }
