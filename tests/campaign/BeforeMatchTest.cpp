#include <doctest/doctest.h>

#include "base/Texts.h"
#include "campaign/GroundConditions.h"
#include "tests/fixtures/GameData.h"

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

    // Shown without the plus: a stronger effect of the ground is no gain for the user.
    const GroundConditions ground(Database::Query<Teams>("SELECT * FROM Teams WHERE ID = 2").at(0));
    CHECK(ground.EffectOf(GroundConditions::Time).shown == "1.6% " + Texts::Find("Defending"));

    std::set<std::string> rows;
    for (int club = 1; club <= 230; club++) {
        rows.insert(Effects(club));
        REQUIRE(Effects(720 + club) == Effects(950 + club));
    }
    CHECK(rows.size() == 230);
}

TEST_CASE("Before a match: a ground is read from words or codes") {
    const GroundConditions ground("Rain", "2", "", "Over");
    CHECK(ground.Kind(GroundConditions::Weather) == 3);
    CHECK(ground.Name(GroundConditions::Time) == "Night");
    CHECK(ground.Word(GroundConditions::Grass) == "Long");
    CHECK(GroundConditions("7", "1", "Short", "Low").Word(GroundConditions::Weather) == "Snow");
    CHECK(ground.EffectOf(GroundConditions::Attendance).text.empty());
}
