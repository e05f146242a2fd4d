/*
 * Checks colours, rating lookups and date helpers. Whole colour ranges are scanned for their
 * borders, and the clock is set by hand so that the time texts are exact.
 */
#include <doctest/doctest.h>

#include "data/players/PlayerRows.h"
#include "state/older/Utilities.h"

TEST_CASE("Values are found and coloured by their names and sizes") {
    CHECK_THROWS(ColorUtils::GetColorButtonState(static_cast<EStateButtonColor>(3)));
    CHECK(ColorUtils::GetTextColorByAbility(80) == Color{255, 218, 0});
    CHECK(ColorUtils::GetTextColorByAbility(81) == Color{146, 239, 23});
    AbilityUse player;
    player.LOWPASS = 71;
    // Averages of 70.5 and 71.5 give 70 and 72, so halves go to the even number.
    for (const auto& [lofted, passing] : {std::pair{70, 70}, {72, 72}}) {
        player.LOFTEDPASS = lofted;
        CHECK(DataConvertUtils::GetValuesByProperty("PASSING", player) == passing);
    }
    CHECK(DataConvertUtils::GetValuesByProperty("PACE", player) == 50);
    const DateTime monday(2024, 4, 29, 15);
    CHECK(DateTimeUtil::StartOfWeek(monday, 1) == monday.Date());
    CHECK(DateTimeUtil::StartOfWeek(monday, 0) == monday.Date().AddDays(-1));
}

TEST_CASE("Colours change at the borders of their ranges") {
    // Collects each value whose colour differs from that of the value before it; 25 in the result
    // means that 24 and 25 differ.
    const auto borders = [](Color (*colorOf)(int)) {
        std::vector<int> firsts;
        for (int value = 1; value <= 120; value++)
            if (colorOf(value) != colorOf(value - 1)) firsts.push_back(value);
        return firsts;
    };
    CHECK(borders(ColorUtils::GetColorByPositionAttribute) == std::vector{25, 50, 75});
    CHECK(borders(ColorUtils::GetColorByAttribute) == std::vector{69, 79, 81, 89});
    // 68 has a colour of its own here, since 69 starts another.
    CHECK(borders(ColorUtils::GetTextColorByAttribute) == std::vector{68, 69, 79, 81, 89});
}

TEST_CASE("The device's time is written for tools, and a day is drawn from a span") {
    Clock::SetZone("+07:00");
    Clock::Set(DateTime(2024, 5, 1, 2, 3, 4, DateTime::Kind::Utc).AddSeconds(0.25));
    // 02:03:04.25 UTC is 09:03:04.25 in this zone, and 3 * 60 + 4 gives the 184.
    CHECK(DateTimeUtil::DateTimeNowInSecond() == 9 * 3600 + 184.25f);
    CHECK(DateTimeUtil::DateTimeNowInHMSF() == "09:03:04:25");
    CHECK(DateTimeUtil::DateTimeNowInYMDHMS() == "24/05/01 09:03:04");
    const DateTime first(2024, 5, 1);
    std::set<int> days;
    // The half day is dropped and the end is excluded; 50 draws make it nearly certain that all
    // three days occur.
    for (int i = 0; i < 50; i++) days.insert(DateTimeUtil::RandomDays(first, TimeSpan::FromDays(3.5)).Day());
    CHECK(days == std::set{1, 2, 3});
    CHECK(DateTimeUtil::RandomDays(first, TimeSpan::FromHours(5)) == first);
}
