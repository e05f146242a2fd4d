/*
 * Holds the pictures that are drawn in code to what the game relies on. ArtFor takes a path made
 * of a kind and an id and returns SVG text, or nothing for a path it does not know. A few pictures
 * are compared letter by letter, while for the rest it is enough that the colours are right, the
 * markup can be parsed and the path is accepted or refused as it should be.
 */
#include <doctest/doctest.h>

#include <pugixml.hpp>

#include "art/Art.h"
#include "art/Drawing.h"

// The whole text is compared, so even a changed digit or order of attributes fails. Whoever
// changes a drawing on purpose has to put the new text here.
TEST_CASE("drawn pictures never change for the same id") {
    struct {
        std::string_view path, picture;
    } const cases[] = {
        {"TEAM/20",
         R"-(<svg width="128" height="132" viewBox="0 0 128 132" xmlns="http://www.w3.org/2000/svg"><defs><linearGradient id="g1" x1="0" y1="0" x2="1" y2="0"><stop offset="0.0000" stop-color="#1B2A41"/><stop offset="0.2000" stop-color="#1B2A41"/><stop offset="0.2000" stop-color="#7FD1FF"/><stop offset="0.4000" stop-color="#7FD1FF"/><stop offset="0.4000" stop-color="#1B2A41"/><stop offset="0.6000" stop-color="#1B2A41"/><stop offset="0.6000" stop-color="#7FD1FF"/><stop offset="0.8000" stop-color="#7FD1FF"/><stop offset="0.8000" stop-color="#1B2A41"/><stop offset="1.0000" stop-color="#1B2A41"/></linearGradient></defs><path d="M64 5C101 9 115 34 115 62V107Q115 119 103 119H25Q13 119 13 107V62C13 34 27 9 64 5Z" fill="#000" fill-opacity=".28" transform="translate(0 7)"/><path d="M64 5C101 9 115 34 115 62V107Q115 119 103 119H25Q13 119 13 107V62C13 34 27 9 64 5Z" fill="#FFF6E3" stroke="#06231D" stroke-opacity=".35" stroke-width="2.5"/><g transform="translate(64 64) scale(.87) translate(-64 -64)"><path d="M64 5C101 9 115 34 115 62V107Q115 119 103 119H25Q13 119 13 107V62C13 34 27 9 64 5Z" fill="url(#g1)"/></g><circle cx="64" cy="64" r="33" fill="#7FD1FF"/><circle cx="64" cy="64" r="29" fill="#1B2A41"/><g transform="translate(40.32 39.32) scale(0.74)"><path d="M32 4L40 23L60 25L45 38L50 58L32 47L14 58L19 38L4 25L24 23Z" fill="#7FD1FF"/></g></svg>)-"},
        {"FACE/40",
         R"-(<svg width="200" height="200" viewBox="0 0 200 200" xmlns="http://www.w3.org/2000/svg"><path d="M80 128H120V176H80Z" fill="#A86C38"/><path d="M18 200C20 172 46 166 78 158Q100 186 122 158C154 166 180 172 182 200Z" fill="#2B2B33"/><path d="M74 159L80 155Q100 182 120 155L126 159Q100 196 74 159Z" fill="#FFC629"/><path d="M36 200C38 186 42 178 50 170L56 168C48 178 46 188 45 200ZM164 200C162 186 158 178 150 170L144 168C152 178 154 188 155 200Z" fill="#FFC629"/><circle cx="55" cy="98" r="11" fill="#C68850"/><circle cx="145" cy="98" r="11" fill="#A86C38"/><path d="M56 84C56 48 74 38 100 38S144 48 144 84V104C144 134 124 152 100 152S56 134 56 104Z" fill="#C68850"/><path d="M112 39C134 42 144 54 144 84V104C144 134 124 152 100 152C122 142 130 128 130 100V84C130 60 124 46 112 39Z" fill="#A86C38" fill-opacity=".55"/><path d="M56 100C60 112 66 116 74 116C84 116 90 112 100 112S116 116 126 116C134 116 140 112 144 100V106C144 136 124 154 100 154S56 136 56 106Z" fill="#C4532A"/><path d="M88 126Q100 136 112 126" fill="none" stroke="#1E2A2A" stroke-width="4.5" stroke-linecap="round" stroke-linejoin="round"/><path d="M100 98Q108 112 98 113" fill="none" stroke="#A86C38" stroke-width="5" stroke-linecap="round"/><ellipse cx="82" cy="96" rx="5" ry="6.5" fill="#1E2A2A"/><ellipse cx="118" cy="96" rx="5" ry="6.5" fill="#1E2A2A"/><path d="M72 84Q80 78 90 82M110 82Q120 78 128 84" fill="none" stroke="#C4532A" stroke-width="5.5" stroke-linecap="round"/><path d="M52 90C48 60 54 42 68 36C72 18 112 12 140 26C136 30 138 34 142 40C150 54 150 72 148 90L140 86C142 70 134 62 118 62H78C64 64 60 74 60 86Z" fill="#C4532A"/></svg>)-"},
        {"RIBBON/720-128",
         R"-(<svg width="720" height="144" viewBox="0 0 720 144" xmlns="http://www.w3.org/2000/svg"><path d="M0 22H80V144H0L26 83ZM720 22H640V144H720L694 83Z" fill="#B42E22"/><path d="M50 128H80V144ZM670 128H640V144Z" fill="#06231D"/><path d="M62 0H658Q670 0 670 12V128H50V12Q50 0 62 0Z" fill="#EF4F3A"/><path d="M62 0H658Q670 0 670 12H50Q50 0 62 0Z" fill="#fff" fill-opacity=".3"/></svg>)-"},
    };
    // A path that draws nothing gives an empty optional, which never equals a string, so a lost
    // picture fails here as well.
    for (const auto& c : cases) CHECK(ArtFor(c.path) == std::string(c.picture));

    struct {
        int id, slot;
        // Each choice is below its count: id 12 with slot 2 gets 8 out of 24. Negative ids and the
        // largest int must give a valid choice too. If these numbers changed, pictures that depend
        // on them would change for ids already in use.
        std::uint32_t count, choice;
    } const picks[] = {{0, 1, 8, 2}, {12, 2, 24, 8}, {5007, 3, 20, 15}, {-3, 4, 6, 2}, {1234567, 1, 6, 2}, {2147483647, 5, 3, 0}};
    for (const auto& p : picks) CHECK(Drawing::Pick(p.id, p.slot, p.count) == p.choice);
}

TEST_CASE("players of one club wear its colours") {
    // In "FACE/3--1" the first dash separates and the second is a minus sign, so the club is -1.
    for (const auto& [player, club] : {std::pair{"FACE/1-7", 7}, {"FACE/2-7", 7}, {"FACE/3--1", -1}}) {
        // These are the last points of the shirt's outline, as in the face above, followed by its
        // fill. That ties the colour to the shirt, since the same colour elsewhere in the picture
        // would not count.
        const std::string shirt = "172 182 200Z\" fill=\"" + std::string(Drawing::KitOf(club).main);
        CHECK(ArtFor(player).value().find(shirt) != std::string::npos);
    }
    // A head shows no shirt, so the club after the dash makes no difference to it.
    CHECK(ArtFor("HEAD/1-7") == ArtFor("HEAD/1"));
}

TEST_CASE("every flag is well formed and nothing is drawn beyond the list") {
    // The list runs from 0 to 207; the last test makes sure that 208 and -1 draw nothing.
    for (int nation = 0; nation < 208; ++nation) {
        const auto flag = ArtFor("FLAG/" + std::to_string(nation));
        REQUIRE(flag);
        pugi::xml_document document;
        CHECK_MESSAGE(document.load_string(flag->c_str()), nation);
        // A coordinate that came out as not-a-number would be printed as "nan", and the markup
        // would still parse.
        CHECK(flag->find("nan") == flag->npos);
    }
    CHECK(ArtFor("FLAG/46") == ArtFor("FLAG/199"));  // one country under two names
}

TEST_CASE("ids from outside draw a picture or nothing") {
    // A player's id may be plain text, "default" or a number too large for an int, and still gets
    // a picture. For teams and leagues -2 is accepted, though a team of -1 is not.
    for (std::string_view path : {"FACE/any_text-7", "FACE/default", "HEAD/12", "TEAM/-2", "TEAM/default", "LEAGUE/-2", "MU/10",
                                  "FACE/99999999999", "CLUB_EVENT/2147483647", "TICKET/600-300-200", "FLAG/default", "FORMATION/4-2-3-1"})
        CHECK_MESSAGE(ArtFor(path), path);
    // Refused are paths with no id, with dots, slashes or quotes in the id, with numbers off the
    // list, and with sizes that are missing, too large or negative. A formation of only two rows
    // is refused as well.
    for (std::string_view path : {"", "FACE", "FACE/", "FACE/../12", "FACE/1\"/><script", "FACE/12.svg", "TEAM/-1", "TEAM/x", "FLAG/208",
                                  "FLAG/-1", "TICKET/600", "TICKET/99999-300-200", "TICKET/600--200", "icons/coin", "FORMATION/4-4"})
        CHECK_MESSAGE(!ArtFor(path), path);
}
