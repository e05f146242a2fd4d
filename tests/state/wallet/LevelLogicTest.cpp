/*
 * Checks the experience table by the sum of levels 1 to 9 and by values where its steps change;
 * indexes are levels.
 */
#include <doctest/doctest.h>

#include "state/wallet/LevelLogic.h"

TEST_CASE("The manager's levels take more and more experience") {
    int total = 0;
    for (std::size_t level = 1; level < 10; level++) total += LevelLogic::xpValueByLevel[level];
    CHECK(total == 1175);
    for (const auto& [level, xp] : {std::pair{18, 275}, {19, 325}, {38, 375}, {48, 425}, {49, 500}, {250, 500}})
        CHECK(LevelLogic::xpValueByLevel.at(level) == xp);
}
