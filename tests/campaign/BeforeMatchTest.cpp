/*
 * Checks what a user reads before a match: the effects of the club's ground, their signs and
 * colours, and the coach's remarks. The effects are tested first as plain text from a club's row,
 * then on the popup in another language. The tests that query clubs create a GameData first. The
 * remarks are random, so they are drawn often enough to see the whole pool.
 */
#include <doctest/doctest.h>

#include "base/Split.h"
#include "base/Texts.h"
#include "campaign/CampaignConfig.h"
#include "campaign/GroundConditions.h"
#include "campaign/kickoff/PopupAlalyse.h"
#include "tests/fixtures/GameData.h"
#include "ui/Layout.h"
#include "ui/Text.h"

// Joins a club's effects in the order of GroundConditions::all, with a bar after each, the last
// included. Spaces are kept as they come, so the expected rows below also fix the uneven gaps
// around the words. An unknown id throws at at(0).
static std::string Effects(int clubId) {
    const GroundConditions ground(Database::Query<Teams>("SELECT * FROM Teams WHERE ID = ?", clubId).at(0));
    std::string row;
    for (const auto condition : GroundConditions::all) row += ground.EffectOf(condition).text + "|";
    return row;
}

TEST_CASE("Before a match: the effects follow from the club's ground") {
    GameData data;
    CHECK(Effects(1) == "  +25.6% Attacking | +1.6% Defending  | +3% Defending  | +3.75% Attacking|");
    CHECK(Effects(2) == "  -7.5% Attacking | +1.6% Defending  | +6.4% Technique | +4.8% Creativity |");
    CHECK(Effects(91) == "  +1.6% Technique | +3% Technique | +6.4% Technique | +0.8% Technique|");
    CHECK(Effects(112) == "  -13.5% Creativity  | +5.4% Creativity  | +3.6% Creativity  | +8% Creativity |");
    CHECK(Effects(201) == "  +25.6% Attacking | +1.6% Defending  | +2.7% Technique | +1.8% Defending |");
    CHECK(Effects(230) == "  +5.4% Attacking | +6.4% Attacking | +1.6% Stamina  | +3% Attacking|");
    CHECK(Effects(261) == "  +14.4% Stamina  | +3% Technique | +1.6% Stamina  | +1.5% Attacking|");
    CHECK(Effects(1180) == "  +25.6% Attacking | +2.7% Defending  | +0.8% Creativity  | +6.75% Stamina |");

    std::set<std::string> rows;
    for (int club = 1; club <= 230; club++) {
        rows.insert(Effects(club));
        // Clubs 721 to 950 must have the same effects as clubs 951 to 1180, pair by pair: 721 goes
        // with 951 and 950 with 1180.
        REQUIRE(Effects(720 + club) == Effects(950 + club));
    }
    // A set drops equal rows, so 230 entries mean that no two of the first 230 clubs share their
    // effects.
    CHECK(rows.size() == 230);
}

TEST_CASE("Before a match: the ground's effects have their signs in the player's language, and only a loss is red") {
    GameData data;
    // This language writes the percent sign before the number and a comma in it: the -7.5% of club
    // 2 above becomes -%7,5.
    Texts::Select(5);
    const auto popup = Layout::Instantiate("campaign/kickoff/Analysis", &Object::Root());
    Pairing pairing;
    pairing.opponent = Database::Query<Teams>("SELECT * FROM Teams WHERE ID = 2").at(0);
    popup->Find<PopupAlalyse>()->SetData(pairing);
    std::vector<Ref<Text>> texts;
    popup->FindAll(texts);
    // The popup holds other texts too, so only the four effects are kept, and their number is
    // required before they are indexed.
    std::erase_if(texts, [](const auto& text) { return text->object().name != "listTxtAffectWeather"; });
    REQUIRE(texts.size() == 4);
    CHECK(texts[0]->GetText() == "-%7,5 " + Texts::Find("Attacking"));
    CHECK(texts[1]->GetText() == "+%1,6 " + Texts::Find("Defending"));
    CHECK(texts[0]->Color() == Color{255, 107, 107});
    for (int i = 1; i < 4; i++) CHECK(texts[i]->Color() == Color{166, 255, 107});
}

TEST_CASE("Before a match: the coach has forty remarks in each language, twenty of them for a favourite, and any four have room") {
    Object::Root().rect.SetSize({1920, 1080});
    const auto popup = Layout::Instantiate("campaign/kickoff/Analysis", &Object::Root());
    popup->SetActive(true);
    const auto comment = popup->FindChild("txtComment")->Find<Text>();
    for (int language = 0; language < static_cast<int>(Texts::languages.size()); language++) {
        Texts::Select(language);
        std::set<std::string> all;
        // The two chances lie on either side of the border: 51 draws from the remarks for a
        // favourite, 50 from the others.
        for (const int win : {51, 50}) {
            std::set<std::string> drawn;
            // If the draws are even, four of twenty remarks miss a given one with a chance of 0.8,
            // and a hundred draws in a row with about 2 in 10 billion.
            for (int i = 0; i < 100; i++) {
                const std::vector<std::string> lines = Split(CampaignConfig::DrawComment(win), '\n');
                REQUIRE(std::set(lines.begin(), lines.end()).size() == 4);
                drawn.insert(lines.begin(), lines.end());
            }
            CHECK(drawn.size() == 20);
            std::vector<std::string> longest(drawn.begin(), drawn.end());
            // The longest four go into the text together, as the hardest case for its room. There
            // are at least four even if the count above fails, because each draw was required to
            // have four different lines.
            std::ranges::sort(longest, std::greater(), &std::string::size);
            comment->SetText(longest[0] + "\n" + longest[1] + "\n" + longest[2] + "\n" + longest[3]);
            INFO(comment->GetText());
            CHECK_FALSE(comment->IsCut());
            // The merge moves the remarks out of drawn and leaves behind those already in all, so
            // it comes last. The sum is 40 only if the two pools share nothing.
            all.merge(drawn);
        }
        CHECK(all.size() == 40);
    }
}

TEST_CASE("Before a match: a ground is read from words or codes") {
    const GroundConditions ground("Rain", "2", "", "Over");
    // The word Rain and the codes 2 and 7 go through the same constructor: Rain has kind 3, 2 is
    // read as Night, and 7 below as Snow.
    CHECK(ground.Kind(GroundConditions::Weather) == 3);
    CHECK(ground.Name(GroundConditions::Time) == "Night");
    CHECK(ground.Word(GroundConditions::Grass) == "Long");
    CHECK(GroundConditions("7", "1", "Short", "Low").Word(GroundConditions::Weather) == "Snow");
    CHECK(ground.EffectOf(GroundConditions::Attendance).text.empty());
}
