/*
 * Checks colour thresholds, rating lookups by property name and week starts, with inputs chosen on
 * both sides of a border.
 */
#include <doctest/doctest.h>

#include "data/players/PlayerRows.h"
#include "state/common/Utilities.h"

TEST_CASE("Values are found and coloured by their names and sizes") {
    CHECK_THROWS(ColorUtils::GetColorButtonState(static_cast<EStateButtonColor>(3)));
    CHECK(ColorUtils::GetTextColorByAbility(80) == Color{255, 218, 0});
    CHECK(ColorUtils::GetTextColorByAbility(81) == Color{146, 239, 23});
    AbilityUse player;
    player.LOWPASS = 71;
    // Halves go to the even number: 70 and 71 average 70.5 and give 70, while 72 and 71 average
    // 71.5 and give 72.
    for (const auto& [lofted, passing] : {std::pair{70, 70}, {72, 72}}) {
        player.LOFTEDPASS = lofted;
        CHECK(DataConvertUtils::GetValuesByProperty("PASSING", player) == passing);
    }
    CHECK(DataConvertUtils::GetValuesByProperty("PACE", player) == 50);
    const DateTime monday(2024, 4, 29, 15);
    CHECK(DateTimeUtil::StartOfWeek(monday, 1) == monday.Date());
    CHECK(DateTimeUtil::StartOfWeek(monday, 0) == monday.Date().AddDays(-1));
}
