/*
 * Tests how the game's time follows the server's, and what happens when a day begins. Answer puts
 * a fake in the place of the server's function, the clock asks it when it is added or when the app
 * gets the focus, and the answer counts after a frame has been stepped. An answer therefore has to
 * be set before the clock is added or woken. The later tests listen to the clock's events and look
 * at the stored values that belong to a day.
 */
#include <doctest/doctest.h>

#include "scene/Frame.h"
#include "services/Http.h"
#include "state/clock/ClockEvents.h"
#include "state/clock/CustomTimeManager.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/preferences/DatetimePreferConfig.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/preferences/RewardPreferences.h"
#include "state/session/LocalCachingHome.h"
#include "state/wallet/PlayerPrefTrackingCurrency.h"
#include "tests/fixtures/GameData.h"

template <class T>
static Ref<T> Add() {
    // Makes a new object at each call, which is how the last test gets two clocks.
    return Object::Create("manager", &Object::Root())->Add<T>();
}

// Empty: the server can't be reached.
static void Answer(const std::string& time) {
    // Takes the place of the answer set before. The time is captured by value, since the function
    // is called long after this one has returned.
    HttpFunction::Add("getServerTime", [time](const HttpParameters&) {
        return time.empty() ? throw std::runtime_error("no network") : "{\"serverTime\": \"" + time + "\"}";
    });
}

TEST_CASE("The clock shows the server's time in the device's zone") {
    Clock::SetZone("+07:00");
    Add<LocalCachingHome>();
    Answer("2025-01-01T23:30:00Z");
    Add<CustomTimeManager>();
    CHECK_FALSE(CustomTimeManager::IsSynchronised());
    Frame::Step(0.5);
    // 23:30 and seven hours are 06:30 on the next day. The leaderboard's day ends at midnight of
    // UTC, 07:00 here, so half an hour remains.
    CHECK(CustomTimeManager::GetCurrentTime() == DateTime(2025, 1, 2, 6, 30));
    CHECK(CustomTimeManager::GetTimeRemainResetLeaderboard() == TimeSpan::FromMinutes(30));
    Frame::Step(90);  // a sleeping phone
    CHECK(CustomTimeManager::GetCurrentTime() == DateTime(2025, 1, 2, 6, 31, 30));
}

TEST_CASE("Without an answer the device's clock counts, moved by the last one") {
    const DateTime morning(2025, 1, 1, 8);
    // The device's time and the answer are set before the focus comes back, because the focus is
    // what makes the clock ask.
    const auto askAt = [](DateTime device, const std::string& answer) {
        Clock::Set(device);
        Answer(answer);
        App::Focus(true);
        Frame::Step(0.5);
        return CustomTimeManager::GetCurrentTime();
    };
    Clock::SetZone("+01:00");
    Add<LocalCachingHome>();
    Add<CustomTimeManager>();
    CHECK(askAt(morning, "").Date() == morning.Date());
    CHECK(CustomTimeManager::GetCurrentTime().Hour() == 9);
    CHECK_FALSE(CustomTimeManager::HasServerTime());
    // The server is 20 minutes ahead of the device. This difference is kept for the times when no
    // answer comes.
    CHECK(askAt(morning, "2025-01-01T08:20:00Z") == DateTime(2025, 1, 1, 9, 20));
    CHECK(CustomTimeManager::HasServerTime());
    for (const char* none : {"", "<html>"}) {  // it slept until the next day
        // The device says 08:00 on the second, the kept difference adds 20 minutes and the zone an
        // hour. An answer that is no time has to count like none at all.
        const DateTime woken = askAt(morning.AddDays(1), none);
        CHECK(woken.ToText("dd HH:mm") == "02 09:20");
        // Goes back to the first morning, so that the next round starts from the same difference.
        CHECK(askAt(morning, "2025-01-01T08:20:00Z") == DateTime(2025, 1, 1, 9, 20));
    }
}

TEST_CASE("Countdowns run to the next boundary of their grid") {
    struct Case {
        int hour, minute, second, left;
    };
    // The grid has steps of four hours. Exactly on a boundary the whole step remains and not zero:
    // 04:00:00 gives 4 hours. The last step ends at midnight, an hour after 23:00.
    for (const Case& c : {Case{3, 59, 30, 30}, {4, 0, 0, 4 * 3600}, {23, 0, 0, 3600}})
        CHECK(CustomTimeManager::GetTimeUntilNextTrigger(4, DateTime(2025, 1, 1, c.hour, c.minute, c.second)) ==
              TimeSpan::FromSeconds(c.left));
}

TEST_CASE_FIXTURE(GameData, "What needs the date is prepared once it is known and one failure stops nothing else") {
    Add<LocalCachingHome>();
    // Added before the counting one, so that its exception would keep the other from running if it
    // weren't caught.
    Subscription failing = ClockEvents::OnFirstSynchronised.Add([] { throw std::runtime_error("no data"); });
    int prepared = 0;
    ClockEvents::OnFirstSynchronised.Add([&] { prepared++; });
    ProfilePreferences::SetFirstTime(3);  // came this far before the first answer
    Answer("2025-02-01T12:00:00Z");
    const auto clock = Add<CustomTimeManager>();
    // Until the first answer there is no new day and there are no advertisements for a day, so
    // nothing is booked on a date that may be wrong.
    CHECK_FALSE(CustomTimeManager::IsSynchronised());
    CHECK_FALSE(CustomTimeManager::IsNewDay(DatetimePreferConfig::GetLeagueDay()));
    CHECK(RewardPreferences::GetAdsDailyQuantity() == nullptr);

    Frame::Step(0.02);
    CHECK_FALSE(clock->firstLoad);
    CHECK(DatetimePreferConfig::GetLeagueDay().Date() == DateTime(2025, 2, 1));
    // The first of February is day 32 of the year, after the 31 of January.
    CHECK(RewardPreferences::GetAdsDailyQuantity()->DayInYear == 32);
    CHECK(RewardPreferences::GetAdsDailyQuantity()->Quantity == 6);
    CHECK(PlayerPrefTrackingCurrency::GetTrackingCurrency()->DayInYear == 32);
    const int opponent = CompetitionPreferences::GetDailyMatch().at(0);
    CHECK(opponent >= 1);

    CHECK(prepared == 1);

    failing.End();
    Answer("2025-02-02T12:00:00Z");
    App::Focus(true);
    Frame::Step(0.02);
    CHECK(clock->firstLoad);
    CHECK(DatetimePreferConfig::GetLeagueDay().Date() == DateTime(2025, 2, 1));  // an old player's dates stay
    CHECK(CustomTimeManager::IsNewDay(DatetimePreferConfig::GetLeagueDay()));
    const DateTime now = CustomTimeManager::GetCurrentTime();
    // Going back 48 months from 2 February 2025 gives 2 February 2021. Comparing the day and month
    // alone would take it for today.
    CHECK(CustomTimeManager::IsNewDay(now.AddMonths(-48)));  // the same day of another year
    CHECK_FALSE(CustomTimeManager::IsNewDay(now.Date()));
    CHECK(RewardPreferences::GetAdsDailyQuantity()->DayInYear == 33);
    CHECK(PlayerPrefTrackingCurrency::GetTrackingCurrency()->DayInYear == 33);
    CHECK(prepared == 2);
}

TEST_CASE_FIXTURE(GameData, "A new club's daily match that was won before the first answer stays won, and the next day brings another") {
    Add<LocalCachingHome>();
    // The last number tells whether the match was won: 1 here, and 0 in the match that the next
    // day brings.
    const Ints won{5, 2, 0, 1, 3, 1, 1};
    CompetitionPreferences::SetDailyMatch(won);
    Answer("2025-02-01T12:00:00Z");
    const auto clock = Add<CustomTimeManager>();
    Frame::Step(0.02);
    // The first answer must not put a new match over one that was already played.
    CHECK(CompetitionPreferences::GetDailyMatch() == won);
    clock->firstLoad = false;
    Answer("2025-02-02T12:00:00Z");
    App::Focus(true);
    Frame::Step(0.02);
    CHECK(CompetitionPreferences::GetDailyMatch().back() == 0);
}

TEST_CASE_FIXTURE(GameData, "The clock announces each day once also over midnight, and begins anew after a jump") {
    Clock::SetZone("+00:00");
    Add<LocalCachingHome>();
    std::string heard;
    ClockEvents::OnFirstSynchronised.Add([&] { heard += "first "; });
    ClockEvents::OnNewDay.Add([&] { heard += std::to_string(CustomTimeManager::GetCurrentTime().Day()) + " "; });
    const auto wakeAt = [](const std::string& time) {
        Answer(time);
        App::Focus(true);
        Frame::Step(0.02);
    };
    Add<CustomTimeManager>();
    CHECK(heard == "");

    // Ten seconds before midnight. After 5 seconds it is still the first, after 10 more the second
    // has begun, without any new answer.
    wakeAt("2025-02-01T23:59:50Z");
    Frame::Step(5);
    CHECK(heard == "first 1 ");
    Frame::Step(10);
    CHECK(heard == "first 1 2 ");
    CHECK(RewardPreferences::GetAdsDailyQuantity()->DayInYear == 33);

    // The time goes back over midnight, which then passes again. The second was already announced,
    // so nothing may be added.
    wakeAt("2025-02-01T23:59:59Z");  // the device ran a little fast
    Frame::Step(10);
    wakeAt("2025-02-05T08:00:00Z");
    // After the jump from the second to the fifth the clock begins with "first" again, and the
    // days in between aren't announced.
    CHECK(heard == "first 1 2 first 5 ");

    // As long as a HeldDay exists the new day waits. It is announced in the first frame after its
    // end, and not lost.
    auto match = std::make_unique<HeldDay>();
    wakeAt("2025-02-06T00:01:00Z");
    CHECK(heard == "first 1 2 first 5 ");
    match.reset();
    Frame::Step(0.02);
    CHECK(heard == "first 1 2 first 5 6 ");
}

TEST_CASE("Only time in the foreground counts as online and a second clock does nothing") {
    Add<CustomTimeManager>();
    Add<CustomTimeManager>();
    // Two clocks that both counted would give 2 here. The 1.5 seconds left over pay for the next
    // one, which comes in the short frame below.
    Frame::Step(2.5);
    CHECK(RewardPreferences::GetTimeOnlineReward() == 1);  // one a frame
    Frame::Step(0.01);
    CHECK(RewardPreferences::GetTimeOnlineReward() == 2);
    App::Focus(false);
    Frame::Step(5);
    CHECK(RewardPreferences::GetTimeOnlineReward() == 2);
    App::Focus(true);
    Frame::Step(3600);  // a phone's background ends within a frame
    // The hour must not be kept as a remainder either: it would pay out one more in this next
    // frame.
    Frame::Step(0.01);
    CHECK(RewardPreferences::GetTimeOnlineReward() == 2);
}
