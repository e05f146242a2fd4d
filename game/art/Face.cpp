/*
 * Draws a portrait of 200 by 200 from an id, back to front: hair behind, body, ears, head, beard,
 * features, hair on top. Each feature comes from a table through its own slot of Pick, and the
 * club affects the shirt alone, so one player keeps the same face in different shirts. BlankFace
 * reuses the outlines in two greys. For the head alone the body is left out and the view is
 * narrowed afterwards.
 */
#include "art/Drawing.h"
#include "art/Recipes.h"

using namespace Drawing;

namespace {

// The shade also colours the neck, the right ear, the nose and the darker side of the face.
struct Skin {
    std::string_view colour, shade;
};
constexpr std::array<Skin, 6> Skins{{{"#FFD9BD", "#F2B994"},
                                     {"#F7C9A2", "#E5A578"},
                                     {"#E5AC7D", "#CC8C5C"},
                                     {"#C68850", "#A86C38"},
                                     {"#9A6238", "#7C4B27"},
                                     {"#6F4429", "#54311C"}}};
// The first and last entries have a second use: Face limits the two darkest skins to them by
// position, so they must keep their places.
constexpr std::array<std::string_view, 8> Hair{"#2A1E1A", "#4A2E1F", "#7B4A25", "#B9782F", "#E3B04B", "#C4532A", "#8D8F94", "#17181D"};
// Spans x from 56 to 144, which is why the ears at 55 and 145 show about half of their circles.
constexpr std::string_view Head = "M56 84C56 48 74 38 100 38S144 48 144 84V104C144 134 124 152 100 152S56 134 56 104Z";

// The part behind is drawn before the neck and head, the top after the face. Either may be empty,
// since Path then returns nothing.
struct Haircut {
    std::string_view behind, top;
};
// The first entry draws no hair at all.
constexpr std::array<Haircut, 10> Haircuts{{
    {"", ""},
    {"", "M54 86C52 50 72 32 100 32S148 50 146 86L140 84C140 68 130 62 100 62S60 68 60 84Z"},
    {"", "M52 92C46 48 70 26 104 28C136 28 152 52 148 92L140 90V78C128 78 112 72 104 60C96 72 76 78 62 76L60 90Z"},
    {"",
     "M52 90C48 60 54 42 68 36C72 18 112 12 140 26C136 30 138 34 142 40C150 54 150 72 148 90L140 86C142 70 134 62 118 62H78C64 64 60 74 60 "
     "86Z"},
    {"",
     "M52 90C40 84 42 64 52 60C48 44 62 34 72 38C78 22 98 22 104 30C116 20 134 28 134 40C148 40 154 56 148 64C158 72 154 88 148 90L140 "
     "84C142 74 134 70 128 72C122 64 112 66 108 70C100 62 90 64 86 70C78 64 66 70 64 76L60 88Z"},
    {"M38 84C28 56 46 18 100 18S172 56 162 84C162 102 150 112 142 112H58C50 112 38 102 38 84Z",
     "M54 88C48 50 66 32 100 32S152 50 146 88L140 84C138 70 126 64 100 64S62 70 60 84Z"},
    {"", "M54 86C52 60 62 44 82 38C82 26 90 12 106 8C118 18 120 28 118 38C138 44 148 60 146 86L140 84C140 68 130 62 100 62S60 68 60 84Z"},
    {"M50 80C46 44 72 28 100 28S154 44 150 80C150 108 158 128 150 144H50C42 128 50 108 50 80Z",
     "M54 92C50 52 72 34 100 34S150 52 146 92L140 88C138 74 122 68 104 56C92 70 66 74 60 88Z"},
    {"M84 22A16 16 0 1 1 116 22A16 16 0 1 1 84 22Z", "M54 86C52 50 72 30 100 30S148 50 146 86L140 82C138 66 126 58 100 58S62 66 60 82Z"},
    {"", "M52 92C46 50 68 28 100 28S154 50 148 92L142 88V74H134L130 66L120 74L112 66L102 74L94 66L84 74L76 66L68 74H58V88Z"},
}};
// Three of the six entries are empty, so half of the possible picks give no beard.
constexpr std::array<std::string_view, 6> Beards{
    "",
    "",
    "",
    "M56 100C60 112 66 116 74 116C84 116 90 112 100 112S116 116 126 116C134 116 140 112 144 100V106C144 136 124 154 100 154S56 136 56 106Z",
    "M82 120C86 112 94 112 100 114C106 112 114 112 118 120C112 122 106 118 100 119C94 118 88 122 82 120Z",
    "M84 140C86 134 92 132 100 132S114 134 116 140C114 150 108 154 100 154S86 150 84 140Z",
};

}  // namespace

std::string Face(std::int32_t id, std::optional<std::int32_t> club, Cut cut) {
    const std::uint32_t tone = Pick(id, 1, Skins.size());
    const auto [skin, shade] = Skins.at(tone);
    // For tones 4 and 5 the pick is 0 or 1, and times 7 it gives entry 0 or 7 of Hair.
    const std::string_view hair = tone > 3 ? Hair.at(Pick(id, 2, 2) * 7) : Hair.at(Pick(id, 2, Hair.size()));
    // The comparison is by text and must match the entry in Hair. That hair gets brows in the
    // darker colour listed before it; other brows match the hair.
    const std::string_view brow = hair == "#E3B04B" ? "#B9782F" : hair, eye = "#1E2A2A";
    const Haircut& haircut = Haircuts.at(Pick(id, 3, Haircuts.size()));
    // With a club the shirt has the colours of its crest. Without one, slot 6 of the player's own
    // id chooses a kit.
    const auto [shirt, trim] = club ? KitOf(*club) : KitAt(Pick(id, 6, KitCount));

    std::string body = Path(haircut.behind, hair);
    if (cut == Cut::Shoulders) {
        body += Path("M80 128H120V176H80Z", shade);
        body += Path("M18 200C20 172 46 166 78 158Q100 186 122 158C154 166 180 172 182 200Z", shirt);
        body += Path("M74 159L80 155Q100 182 120 155L126 159Q100 196 74 159Z", trim);
        body += Path(
            "M36 200C38 186 42 178 50 170L56 168C48 178 46 188 45 200ZM164 200C162 186 158 178 150 170L144 168C152 178 154 188 155 200Z",
            trim);
    }
    // The ears come before the head, which then covers their inner halves.
    body += Put(R"(<circle cx="55" cy="98" r="11" fill=")", skin, R"("/><circle cx="145" cy="98" r="11" fill=")", shade, R"("/>)");
    body += Path(Head, skin);
    body +=
        Put(R"(<path d="M112 39C134 42 144 54 144 84V104C144 134 124 152 100 152C122 142 130 128 130 100V84C130 60 124 46 112 39Z" fill=")",
            shade, R"(" fill-opacity=".55"/>)");
    // The beard lies over the shaded cheek but under the mouth, which is drawn next.
    body += Path(Beards.at(Pick(id, 4, Beards.size())), hair);

    const std::string closed = Put(R"(fill="none" stroke=")", eye, R"(" stroke-width="4.5")");
    constexpr std::array<std::string_view, 3> mouths{"M88 126Q100 136 112 126", "M88 128H112", "M86 124Q100 140 114 124Q100 128 86 124Z"};
    // Entry 2 is the one closed outline and is filled with white; the other two are bare strokes.
    // The test below depends on that position.
    const std::uint32_t mouth = Pick(id, 5, mouths.size());
    body +=
        Put(R"(<path d=")", mouths.at(mouth), R"(" )", mouth == 2 ? Put(R"(fill="#fff" stroke=")", eye, R"(" stroke-width="2.5")") : closed,
            R"( stroke-linecap="round" stroke-linejoin="round"/>)");
    body += Put(R"(<path d="M100 98Q108 112 98 113" fill="none" stroke=")", shade, R"(" stroke-width="5" stroke-linecap="round"/>)");
    for (double x : {82, 118}) body += Put(R"(<ellipse cx=")", x, R"(" cy="96" rx="5" ry="6.5" fill=")", eye, R"("/>)");
    body += Put(R"(<path d="M72 84Q80 78 90 82M110 82Q120 78 128 84" fill="none" stroke=")", brow,
                R"(" stroke-width="5.5" stroke-linecap="round"/>)");
    // Drawn last so that the hair covers the forehead and whatever it overlaps of the brows and
    // ears.
    body += Path(haircut.top, hair);

    std::string picture = Svg(200, 200, body);
    constexpr std::string_view whole = "0 0 200 200";
    // Shows x from 26 to 174 and y from 6 to 154 while the width and height stay 200, so the head
    // appears larger. If Svg wrote its view box differently, find would fail and replace would
    // throw.
    if (cut == Cut::HeadOnly) picture.replace(picture.find(whole), whole.size(), "26 6 148 148");
    return picture;
}

// Takes no id and draws no hair or features; the darker grey sets the neck apart from the head and
// shoulders.
std::string BlankFace() {
    constexpr std::string_view grey = "#7F918C", dark = "#64766F";
    return Svg(200, 200,
               Put(Path("M80 128H120V176H80Z", dark), Path("M18 200C20 172 46 166 78 158Q100 186 122 158C154 166 180 172 182 200Z", grey),
                   R"(<circle cx="55" cy="98" r="11" fill=")", grey, R"("/><circle cx="145" cy="98" r="11" fill=")", grey, R"("/>)",
                   Path(Head, grey)));
}
