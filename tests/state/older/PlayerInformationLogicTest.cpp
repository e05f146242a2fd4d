/*
 * Checks the age factor, the rating average and the number of contract offers at the values where
 * their results change.
 */
#include <doctest/doctest.h>

#include "state/older/PlayerInformationLogic.h"

TEST_CASE("Young and strong players are open to contracts") {
    // At 40 the factor returns to 1.5, after 0.5 at 39.
    for (const auto& [age, factor] : {std::pair{23, 1.5f}, {24, 1.5f}, {27, 1.8f}, {28, 1.6f}, {39, 0.5f}, {40, 1.5f}})
        CHECK(PlayerInformationLogic::GetHeSoTuoi(age) == doctest::Approx(factor));
    CHECK(PlayerInformationLogic::CalculatorAVG(70, 84, 27) == doctest::Approx(7.96));
    CHECK(PlayerInformationLogic::CalculatorAVG(70, 84, 31) == doctest::Approx(7.46));
    for (const auto& [players, offers] : {std::pair{19, 4}, {20, 6}, {29, 6}, {30, 8}})
        CHECK(PlayerInformationLogic::GetNumberPlayersInContract(players) == offers);
}
