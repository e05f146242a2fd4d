#include <doctest/doctest.h>

#include "account/DataSeverSaveLoad.h"
#include "coach/CoachManagerDataManager.h"
#include "passes/StarPassDataManager.h"
#include "rewards/DailyRewardDataManager.h"
#include "scene/Frame.h"
#include "scouting/GachaDataManager.h"
#include "services/Http.h"
#include "state/clock/CustomTimeManager.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/preferences/DatetimePreferConfig.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/preferences/RewardPreferences.h"
#include "state/session/LocalCachingHome.h"
#include "state/wallet/PlayerPrefTrackingCurrency.h"

template <class T>
static Ref<T> Add() {
    return Object::Create("manager", &Object::Root())->Add<T>();
}

// Empty: the server can't be reached.
static void Answer(const std::string& time) {
    HttpFunction::Add("getServerTime", [time](const HttpParameters&) {
        return time.empty() ? throw std::runtime_error("no network") : "{\"serverTime\": \"" + time + "\"}";
    });
}

static void StartManagers() {
    Add<LocalCachingHome>();
    Add<DailyRewardDataManager>();
    const auto pass = Add<StarPassDataManager>();
    pass->dateChecker = pass->object().Add<DateChecker>();
    Add<GachaDataManager>();
}

TEST_CASE("The clock shows the server's time in the device's zone") {
    Clock::SetZone("+07:00");
    StartManagers();
    Answer("2025-01-01T23:30:00Z");
    Add<CustomTimeManager>();
    CHECK_FALSE(CustomTimeManager::IsSynchronised());
    Frame::Step(0.5);
    CHECK(CustomTimeManager::GetCurrentTime() == DateTime(2025, 1, 2, 6, 30));
    CHECK(CustomTimeManager::GetTimeRemainResetLeaderboard() == TimeSpan::FromMinutes(30));
    Frame::Step(90);  // a sleeping phone
    CHECK(CustomTimeManager::GetCurrentTime() == DateTime(2025, 1, 2, 6, 31, 30));
}

TEST_CASE("Countdowns run to the next boundary of their grid") {
    struct Case {
        int hour, minute, second, left;
    };
    for (const Case& c : {Case{3, 59, 30, 30}, {4, 0, 0, 4 * 3600}, {23, 0, 0, 3600}})
        CHECK(CustomTimeManager::GetTimeUntilNextTrigger(4, DateTime(2025, 1, 1, c.hour, c.minute, c.second)) ==
              TimeSpan::FromSeconds(c.left));
}

TEST_CASE("What needs the date is prepared by the first answer and one failure stops nothing else") {
    StartManagers();                      // but the coach's
    ProfilePreferences::SetFirstTime(3);  // came this far without a network
    Answer("");
    const auto clock = Add<CustomTimeManager>();
    Frame::Step(0.02);
    CHECK_FALSE(CustomTimeManager::IsSynchronised());
    CHECK_FALSE(CustomTimeManager::IsNewDay(DatetimePreferConfig::GetLeagueDay()));
    CHECK(RewardPreferences::GetAdsDailyQuantity() == nullptr);

    Answer("2025-02-01T12:00:00Z");
    App::Focus(true);
    Frame::Step(0.02);
    CHECK_FALSE(clock->firstLoad);
    CHECK(DatetimePreferConfig::GetLeagueDay().Date() == DateTime(2025, 2, 1));
    CHECK(RewardPreferences::GetAdsDailyQuantity()->DayInYear == 32);
    CHECK(RewardPreferences::GetAdsDailyQuantity()->Quantity == 6);
    CHECK(PlayerPrefTrackingCurrency::GetTrackingCurrency()->DayInYear == 32);
    const int opponent = CompetitionPreferences::GetDailyMatch().at(0);
    CHECK(opponent >= 1);

    Add<CoachManagerDataManager>();
    Answer("2025-02-02T12:00:00Z");
    App::Focus(true);
    Frame::Step(0.02);
    CHECK(clock->firstLoad);
    CHECK(DatetimePreferConfig::GetLeagueDay().Date() == DateTime(2025, 2, 1));  // an old player's dates stay
    CHECK(CustomTimeManager::IsNewDay(DatetimePreferConfig::GetLeagueDay()));
    CHECK(RewardPreferences::GetAdsDailyQuantity()->DayInYear == 33);

    // Yesterday's tracking waits for the cloud save.
    CHECK(PlayerPrefTrackingCurrency::GetTrackingCurrency()->DayInYear == 32);
    Add<DataSeverSaveLoad>()->isFirebaseReady = true;
    Frame::Step(0.02);
    CHECK(PlayerPrefTrackingCurrency::GetTrackingCurrency()->DayInYear == 33);
}

TEST_CASE("Only time in the foreground counts as online and a second clock does nothing") {
    Add<CustomTimeManager>();
    Add<CustomTimeManager>();
    Frame::Step(2.5);
    CHECK(RewardPreferences::GetTimeOnlineReward() == 1);  // one a frame
    Frame::Step(0.01);
    CHECK(RewardPreferences::GetTimeOnlineReward() == 2);
    App::Focus(false);
    Frame::Step(5);
    CHECK(RewardPreferences::GetTimeOnlineReward() == 2);
}
