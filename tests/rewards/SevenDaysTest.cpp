/*
 * Walks the seven daily rewards and the special one through their states by moving the clock and
 * claiming. SevenDaysLogic answers from the clock and from saved preferences, so each case sets
 * those first. The cases cover the order of claims, the two weeks of the offer, a clock that
 * jumps, and a club that was done before.
 */
#include "rewards/sevendays/Reward7DaysController.h"
#include "rewards/sevendays/SevenDaysLogic.h"
#include "shell/hub/NewHomeScreen.h"
#include "shell/screens/ScreenManager.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/preferences/RewardPreferences.h"
#include "tests/fixtures/Claims.h"
#include "tests/fixtures/OnTheHub.h"
#include "ui/Button.h"

using namespace SevenDaysLogic;
using enum State;

static void MeetConditions(int level, int tactic, int league) {
    ProfilePreferences::SetPlayerLevel({level, 0}, false);
    // The level stands in the third place with zeros in the other two, so one high tactic is
    // enough to meet the condition.
    CompetitionPreferences::SetLevelAllTactical({0, 0, tactic});
    CompetitionPreferences::SetLeagueCampaign(league);
}

TEST_CASE("Seven days: rewards come in order, one a day, and the special one needs all three conditions") {
    DateTime day(2024, 5, 1, 23, 58);
    WakeAt(day);
    StartOnTheHub();
    const Gains gains;
    for (int index = 0; index < special; index++) {
        CAPTURE(index);
        if (index == 6) {
            MeetConditions(15, 5, 4);
            CHECK(StateOf(special) == Day7First);
        }
        // Nobody can claim ahead. For index 6 the next one is the special reward, which is refused
        // although its conditions are met, because the seventh has to be taken first.
        CHECK_FALSE(Claim(index + 1));
        REQUIRE(Claim(index));
        CHECK(StateOf(index) == Received);
        // Here the clock stays put: the special reward is claimed below on the same day as the
        // seventh.
        if (index == 6) break;
        CHECK(StateOf(index + 1) == NotYet);
        // From 23:58 to 00:01 are three minutes, yet the next reward is due, so calendar days
        // count and not 24 hours. The four days after index 2 show that a gap skips no reward.
        WakeAt(day = day.Date().AddDays(index == 2 ? 4 : 1).AddMinutes(1));
    }
    // Each row misses one condition by one: 14 instead of 15, 4 instead of 5, 3 instead of 4.
    for (const auto& [level, tactic, league] : {std::tuple(14, 5, 4), {15, 4, 4}, {15, 5, 3}}) {
        MeetConditions(level, tactic, league);
        CHECK(StateOf(special) == ConditionsUnmet);
    }
    MeetConditions(15, 5, 4);
    CHECK(IsOffered());
    CHECK(Claim(special));
    CHECK_FALSE(Claim(special));
    CHECK_FALSE(IsOffered());
    CHECK(gains.Cards() == 3);
    const Reward gained = gains.Amounts();
    CHECK(std::tuple(gained.coins, gained.mf, gained.standard, gained.silver, gained.gold) == std::tuple(85000, 1100, 4, 4, 4));
}

TEST_CASE("Seven days: the hub offers it for two weeks, also over New Year") {
    WakeAt({2024, 12, 25, 10});
    StartOnTheHub();
    NewHomeScreen::Instance->object().FindChild("reward7DaysButton")->Find<Button>()->Click();
    Pass(0.5);
    // The first day counts as one of the fourteen, so the end is 7 January at 23:59:59. From 25
    // December at 10:00 that is 13 days and nearly 14 hours, and the hours are cut, not rounded.
    CHECK(Shown("timeRemainText").at(0) == "13d 13h");
    CHECK(RewardPreferences::GetEnd7DaysReward()->EndTime == "01/07/2025 23:59:59");
    ScreenManager::Instance->HideAll();
    for (const auto& [time, isOffered] : {std::pair(DateTime(2024, 12, 26), true), {{2025, 1, 7, 23}, true}, {{2025, 1, 8}, false}}) {
        WakeAt(time);
        CHECK(NewHomeScreen::Instance->object().FindChild("reward7DaysButton")->IsActive() == isOffered);
    }
}

TEST_CASE("Seven days: a clock that is wrong for a while neither ends it nor pays anything twice") {
    const DateTime first(2024, 5, 1, 10);
    WakeAt(first);
    StartOnTheHub();
    const DateTime end = InitDataEnds7Day();
    const Gains gains;
    for (int day = 0; day < 9; day++)
        for (const int wrongDays : {-20, 0, 20, 0}) {
            CAPTURE(day);
            CAPTURE(wrongDays);
            WakeAt(first.AddDays(day + wrongDays));
            MeetConditions(15, 5, 4);
            while (const auto waiting = Waiting()) REQUIRE(Claim(*waiting));
            if (wrongDays != 0) continue;
            CHECK(InitDataEnds7Day() == end);
            CHECK(IsOffered() == (RewardPreferences::GetReward7DaysSpecial() <= special));
        }
    CHECK(RewardPreferences::GetReward7DaysSpecial() == special + 1);
    CHECK(std::pair(gains.Cards(), gains.Amounts().coins) == std::pair(3, 85000));
}

TEST_CASE("Seven days: a club that had all seven before the event began finds it closed") {
    StartOnTheHub();
    // Seven are taken and only the special one is open, yet meeting its conditions doesn't bring
    // the offer back, even after the event's end is set.
    RewardPreferences::SetReward7DaysSpecial(7);
    MeetConditions(15, 5, 4);
    CHECK_FALSE(IsOffered());
    InitDataEnds7Day();
    CHECK_FALSE(Claim(special));
}
