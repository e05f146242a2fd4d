#include <doctest/doctest.h>

#include "coach/negotiation/NegotiateLogic.h"
#include "coach/style/StyleLogic.h"
#include "tests/buildings/Club.h"
#include "tests/fixtures/Journey.h"

TEST_CASE("Coach: from the hub through his tabs") {
    StartWithClub(10000);
    FinancePreferConfig::SetTacticBook(160);
    FinancePreferConfig::SetTome(100);
    CHECK(PlayJourney("club/coach") == "");
    CHECK(CoachManagerDataManager::GetListStrategy() == Ints{5, 10, 5, 5, 5, 5, 10, 5, 5, 10});
    CHECK(StyleLogic::Level(3) == 1);
    CHECK(NegotiateLogic::Level(NegotiatePositionEnum::Gk) == 2);
}
