/*
 * Drives the daily reward calendar through simulated time: what each kind of day pays, how the
 * two-month window moves on, and what can be claimed once per day. Most cases set the clock first
 * and then start the hub, because the calendar takes its month from the clock. A claim goes
 * through the calendar manager into a saved history, which is read back after a restart or after
 * Store. Restarts therefore show what is really saved, while waking just before midnight and
 * letting time pass shows how a running game changes day.
 */
#include "data/store/JsonDataManager.h"
#include "rewards/calendar/BottomUiTotalClaimDailyReward.h"
#include "rewards/calendar/DailyRewardDataManager.h"
#include "rewards/calendar/DailyRewardScreen.h"
#include "rewards/calendar/MonthPanels.h"
#include "rewards/calendar/RewardFromDataDailyReward.h"
#include "rewards/missions/MissionLogic.h"
#include "rewards/online/OnlineRewardLogic.h"
#include "rewards/sevendays/SevenDaysLogic.h"
#include "shell/hub/NewHomeScreen.h"
#include "shell/screens/ScreenManager.h"
#include "state/preferences/RewardPreferences.h"
#include "state/session/Dots.h"
#include "tests/fixtures/Claims.h"
#include "tests/fixtures/OnTheHub.h"

namespace {
using RewardFromDataDailyReward::GenerateRewardByEnum;
// Looks the instance up on each call, since RestartAt replaces the manager and a kept reference
// would dangle.
DailyRewardDataManager& Calendar() { return *DailyRewardDataManager::Instance; }

// The clock is woken first, so the hub already knows the day when it starts.
void StartAt(DateTime time) {
    WakeAt(time);
    StartOnTheHub();
}

// What the run knew of the calendar is gone, and the clock's next answer is its first.
void RestartAt(DateTime time) {
    Calendar().object().Destroy();
    Object::Create("calendar", &Object::Root())->Add<DailyRewardDataManager>();
    CustomTimeManager::Instance->firstLoad = false;
    WakeAt(time);
}

// Reading back lets the manager adjust what was saved: it fills up short lists and starts points
// or months anew. Tests compare the history after that step.
void Store(const HistoryRewardDaily& history) {
    DailyRewardDataManager::SaveDataAfterClaim(history);
    Calendar().InitDataAfterLoadTime();
}

int CountShown(const std::string& name) {
    return static_cast<int>(std::ranges::count_if(AllOf<Widget>(DailyRewardScreen::Instance->object()),
                                                  [&](const auto& widget) { return widget->IsActive() && widget->object().name == name; }));
}
}  // namespace

TEST_CASE("Calendar: each kind pays into its own place") {
    // Signs and spaces around a number are accepted, and a plain kind with unreadable text pays
    // nothing. Kind 10 takes a range, and equal bounds make its draw predictable.
    const std::vector<std::pair<DailyRewardDayData, Reward>> cases{
        {{1, "250"}, {.coins = 250}}, {{2, "7"}, {.gk = 7}},       {{3, " 40 "}, {.fw = 40}}, {{4, "+7"}, {.mf = 7}},
        {{5, "7"}, {.df = 7}},        {{6, "1"}, {.standard = 1}}, {{7, "1"}, {.silver = 1}}, {{8, "1"}, {.gold = 1}},
        {{9, "1"}, {.platinum = 1}},  {{12, "30"}, {.gems = 30}},  {{6, "many"}, {}},         {{10, "100 - 100"}, {.coins = 100}}};
    for (const auto& [day, reward] : cases) CHECK(GenerateRewardByEnum(day) == reward);
    // Unknown kinds, a range without its second bound and a range without numbers must throw
    // instead of paying nothing.
    for (const DailyRewardDayData& broken : {DailyRewardDayData{0, "1"}, {13, "1"}, {10, "100"}, {11, "a-b"}})
        CHECK_THROWS(GenerateRewardByEnum(broken));

    // Both bounds can be drawn, and the two amounts are drawn separately, so four pairs are
    // possible. At even odds, 100 draws miss one of them far less than once in a billion runs.
    std::set<std::pair<int, int>> drawn;
    for (int i = 0; i < 100; i++) {
        const Reward reward = GenerateRewardByEnum({11, "10-11"});
        drawn.emplace(reward.gk, reward.df);
    }
    CHECK(drawn == std::set<std::pair<int, int>>{{10, 10}, {10, 11}, {11, 10}, {11, 11}});
}

TEST_CASE("Calendar: every window is whole, and each month pays what the one before has announced") {
    StartAt({2024, 1, 15, 10});
    // Each length is a month of 2024 plus the one after it: 31 + 29 = 60 for January, 31 + 31 = 62
    // for July and December. They hold for the first twelve rounds alone, as January 2025 would
    // give 59.
    constexpr std::array lengths{60, 60, 61, 61, 61, 61, 62, 61, 61, 61, 61, 62};
    std::vector<DailyRewardDayData> announced;
    for (int month = 0; month < 25; month++) {  // a leap year and a common one
        CAPTURE(month);
        // Counting from the 15th avoids the shortening of dates that a 31st would suffer in
        // shorter months.
        WakeAt(DateTime(2024, 1, 15, 10).AddMonths(month));
        REQUIRE(Calendar().FollowClock());
        const auto days = Calendar().GetFirstMonthListRewards();
        const auto isSame = [](const auto& a, const auto& b) { return std::tie(a.Reward, a.Quantity) == std::tie(b.Reward, b.Quantity); };
        if (month > 0) CHECK(std::ranges::equal(days, announced, isSame));
        announced = Calendar().GetSecondMonthListRewards();
        if (month < 12) CHECK(std::ssize(days) + std::ssize(announced) == lengths[month]);
        for (const auto& day : days) CHECK_FALSE(GenerateRewardByEnum(day).IsEmpty());
    }
}

TEST_CASE("Calendar: for sixty days, open or closed at midnight, each day's rewards can be had once") {
    const DateTime first(2024, 11, 20, 10);
    StartAt(first);
    int weekRewards = 0, milestones = 0;
    for (int day = 0; day < 60; day++) {
        const DateTime today = first.AddDays(day);
        CAPTURE(today.ToText());
        // Every fourth day begins with a new run. On the others the game stays open: it wakes 0.4
        // seconds before midnight, when the dot must still be dark, and 0.6 seconds later it is
        // 0.2 seconds into the new day.
        if (day > 0 && day % 4 == 0) {
            RestartAt(today);
        } else if (day > 0) {
            WakeAt(today.Date().AddSeconds(-0.4));
            CHECK_FALSE(Dots::IsLit("DailyRewardScreen"));
            Pass(0.6);
        }
        NewHomeScreen::Instance->LoadData();
        CHECK(Dots::IsLit("DailyRewardScreen"));
        // The list starts with the first of the month at index 0, so 20 November is entry 19.
        const DailyRewardDayData entry = Calendar().GetFirstMonthListRewards().at(today.Day() - 1);
        CHECK(Calendar().CURRENT_DAY_REWARD().Quantity == entry.Quantity);
        // Must be created before the claim, as it measures what has been gained since.
        const Gains gains;
        const auto reward = Calendar().ClaimToday();
        REQUIRE(reward);
        CHECK(gains.Amounts() == *reward);
        CHECK(MissionLogic::Claim(MissionKind::Daily, 0));
        RewardPreferences::SetTimeOnlineReward(300);
        CHECK(OnlineRewardLogic::Claim(0));
        weekRewards += SevenDaysLogic::Claim(SevenDaysLogic::CurrentIndex()).has_value();
        for (int i = 0; i < 5; i++) milestones += Calendar().ClaimMilestone(i).has_value();

        // Restarting an hour later on the same day shows that the claims were saved and not just
        // remembered. On the other days the refusals below come from the running game.
        if (day % 5 == 1) RestartAt(today.AddHours(1));
        NewHomeScreen::Instance->LoadData();
        CHECK_FALSE(Calendar().ClaimToday());
        CHECK_FALSE(MissionLogic::Claim(MissionKind::Daily, 0));
        CHECK_FALSE(OnlineRewardLogic::Claim(0));
        CHECK_FALSE(SevenDaysLogic::Claim(RewardPreferences::GetReward7DaysSpecial()));
    }
    CHECK(weekRewards == 7);
    // The ten in December are two full rounds of five, so the points must have begun again within
    // the month.
    CHECK(milestones == 4 + 10 + 7);  // in 11 days of November, 31 of December and 18 of January
}

TEST_CASE("Calendar: login points count from their start, and begin again once all five are taken") {
    StartAt({2024, 5, 17, 10});
    // Without a history the points start today, and the 17th has index 16.
    CHECK(Calendar().HISTORY_REWARD_DAILY().startPointDay == 16);
    // Counting starts at index 5, so the last two claims give 2 points and the one at index 2 is
    // left out. The seven states are filled up to 61, the days of May and June.
    Store({{0, 0, 1, 0, 0, 1, 1}, {0, 0, 0, 0, 0}, 5, 5});
    CHECK(Calendar().LoginPoints() == 2);
    CHECK(Calendar().HISTORY_REWARD_DAILY().ListDailyClaimState.size() == 61);
    CHECK_FALSE(Calendar().ClaimMilestone(1));
    CHECK(Calendar().ClaimMilestone(0) == Reward{.standard = 1});
    CHECK_FALSE(Calendar().ClaimMilestone(0));

    // All five are taken, so they are cleared and the count starts at index 10, right after the
    // ten claimed days.
    Store({Ints(10, 1), Ints(5, 1), 5, 0});
    CHECK(Calendar().HISTORY_REWARD_DAILY().ListPointClaimState == Zeros(5));
    CHECK(Calendar().HISTORY_REWARD_DAILY().startPointDay == 10);
    // This history began in April while the clock says May, so neither its twenty claims nor its
    // start at 3 may carry over.
    Store({Ints(20, 1), Zeros(5), 4, 3});
    CHECK(Calendar().LoginPoints() == 0);
    CHECK(Calendar().HISTORY_REWARD_DAILY().startPointDay == 0);
}

TEST_CASE("Calendar: the same month of another year is another month") {
    StartAt({2024, 5, 20, 10});
    REQUIRE(Calendar().ClaimToday());
    RestartAt({2025, 5, 20, 10});
    CHECK(Calendar().LoginPoints() == 0);
    CHECK(Calendar().ClaimToday());
    RestartAt({2026, 4, 30, 10});  // a day before another May
    CHECK(Calendar().START_DAY() == DateTime(2026, 4, 1));
}

TEST_CASE("Calendar: before the clock knows the day nothing is offered, begun or wiped") {
    // The hub isn't started here, since that would follow a known clock. The file store is created
    // first because the calendar saves through it.
    Object::Create("files", &Object::Root())->Add<JsonDataManager>();
    Object::Create("calendar", &Object::Root())->Add<DailyRewardDataManager>();
    Store({{1, 1}, Zeros(5), 5, 0});
    // Today counts as already taken while the day is unknown, which keeps a claim from being
    // offered.
    CHECK(Calendar().StateRewardToday());
    CHECK_FALSE(Calendar().ClaimToday());
    CHECK_FALSE(SevenDaysLogic::Claim(0));
    CHECK_FALSE(RewardPreferences::GetEnd7DaysReward());
    // Reads the file itself: the history of May must still be there, not replaced by a new one for
    // a month nobody knows yet.
    CHECK(JsonDataManager::Instance->LoadDataJsonFileByType<HistoryRewardDaily>(TypeJsonData::HistoryDailyClaim)->startMonth == 5);
}

TEST_CASE("Calendar: the screen marks its days, and turns to the new year at midnight") {
    StartAt({2024, 12, 31, 23, 58});
    Store({Ints(13, 1), {1, 1, 0, 0, 0}, 12, 0});
    ScreenManager::Instance->Show("DailyRewardScreen");
    Pass(0.5);
    // Of the 31 days, 13 are claimed, the 14th to the 30th are the 17 missed ones, and today is
    // highlighted.
    CHECK(std::tuple(CountShown("claimedMark"), CountShown("missedMark"), CountShown("highlight")) == std::tuple(13, 17, 1));
    CHECK(CountShown("claimButton") == 2);

    DailyRewardScreen::Instance->OnClaimRewardDaily();
    CHECK(Shown("totalDayClaimText").at(0) == "14");
    CHECK(Shown("waitingTimeText").at(0).starts_with("00h 01m"));
    CHECK(CountShown("highlight") == 0);

    // Half a second after midnight the window has moved to January. Its first day has none before
    // it, so nothing is claimed or missed.
    WakeAt({2024, 12, 31, 23, 59, 59});
    Pass(1.5);
    CHECK(Sees("January 2025"));
    CHECK(Sees("Claim"));
    CHECK(std::tuple(CountShown("claimedMark"), CountShown("missedMark"), CountShown("highlight")) == std::tuple(0, 0, 1));
}
