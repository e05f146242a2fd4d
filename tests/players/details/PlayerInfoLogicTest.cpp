/*
 * Pins the arithmetic of PlayerInfoLogic with fixed numbers: the overall rating for a role, the
 * tactical values that come from five group ratings, and the lookup between nations and their
 * indexes. AllAt fills a row with a single value, so that a result depends on nothing but that
 * value and the weights applied to it.
 */
#include <doctest/doctest.h>

#include "data/lineup/ERole.h"
#include "data/players/PlayerRows.h"
#include "players/details/PlayerInfoLogic.h"

static AbilityUse AllAt(int value) {
    AbilityUse row;
    // Fields are set by position, 1 to 31; field 0 keeps its default.
    for (int i = 1; i < 32; i++) Fields::Set(row, i, std::int64_t{value});
    return row;
}

TEST_CASE("Overall ratings are summed in single precision") {
    // Ratings aren't capped at 100: a row of 100 gives 116 as RWF and 112 as DMF.
    struct {
        int value;
        ERole role;
        int rating;
    } cases[]{{70, ERole::LB, 79},  {70, ERole::CB, 79},    {70, ERole::RB, 79},   {70, ERole::DMF, 78}, {70, ERole::CMF, 78},
              {70, ERole::LMF, 79}, {70, ERole::AMF, 79},   {70, ERole::RMF, 79},  {70, ERole::LWF, 80}, {70, ERole::RWF, 81},
              {70, ERole::SS, 79},  {70, ERole::CF, 79},    {72, ERole::DMF, 80},  {88, ERole::DMF, 98}, {100, ERole::RWF, 116},
              {0, ERole::GK, 0},    {100, ERole::DMF, 112}, {100, ERole::CMF, 112}};
    for (const auto& [value, role, rating] : cases) {
        CAPTURE(value);
        CAPTURE(RoleName(role));
        CHECK(PlayerInfoLogic::CalculatorOVR(role, AllAt(value)) == rating);
    }
    // Roles outside the range throw instead of giving a rating.
    // PositionAttributePanel::GetValueRole numbers CF as 13, which is refused here, so the two
    // numberings can't be mixed.
    CHECK_THROWS(PlayerInfoLogic::CalculatorOVR(13, AllAt(50)));
    CHECK_THROWS(PlayerInfoLogic::CalculatorOVR(-1, AllAt(50)));
}

TEST_CASE("Tactical values follow from the five groups") {
    AbilityUse row;
    row.ATTACKING = 80;
    row.TECHNICAL = 70;
    row.CREATIVITY = 60;
    row.DEFENDING = 50;
    row.STAMINA = 90;
    CHECK(PlayerInfoLogic::CalculatorTactical(row) == Tactical{72, 76, 74, 73, 73, 74, 74, 73, 54, 59, 59, 54, 59, 49, 64});
    CHECK(PlayerInfoLogic::CalculatorTactical(AllAt(100)) == Tactical{98, 104, 102, 100, 100, 102, 102, 100, 80, 86, 86, 80, 86, 74, 91});
    CHECK(PlayerInfoLogic::CalculatorTactical(AllAt(0)) == Tactical());
}

TEST_CASE("Nations have an index and a name") {
    for (const auto& [name, index] :
         {std::pair{"World Wide", 0}, {"France", 61}, {"Republic of Korea", 163}, {"USA", 187}, {"England", 196}}) {
        CHECK(PlayerInfoLogic::GetNational(name) == index);
        CHECK(PlayerInfoLogic::GetNameNational(index) == name);
    }
    // Names must match in case. An unknown name gives -1 while an index out of range throws, so
    // test for -1 before using the result.
    CHECK(PlayerInfoLogic::GetNational("france") == -1);
    CHECK_THROWS(PlayerInfoLogic::GetNameNational(208));
}
