#include "state/clock/CustomTimeManager.h"

#include "base/Failures.h"
#include "base/Log.h"
#include "base/Saturate.h"
#include "scene/Frame.h"
#include "services/Http.h"
#include "state/clock/ClockEvents.h"
#include "state/clock/DatedRecords.h"
#include "state/clock/StoredMoments.h"
#include "state/preferences/DatetimePreferConfig.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/preferences/RewardPreferences.h"
#include "state/session/Dots.h"
#include "state/session/LocalCachingHome.h"
#include "state/wallet/AdQuotas.h"
#include "state/wallet/PlayerPrefTrackingCurrency.h"
#include "storage/JsonFromOutside.h"
#include "storage/SaveChanges.h"

COMPONENT(CustomTimeManager, Component, )

namespace {
struct ServerTimeResponse {
    std::string serverTime;
    RECORD(ServerTimeResponse, serverTime)
};
constexpr double timeLimit = 10, mostDrift = 10;

struct OpenQuestion {
    static inline int count = 0;
    OpenQuestion() { count++; }
    ~OpenQuestion() { count--; }
    OpenQuestion(const OpenQuestion&) = delete;
};
}  // namespace

DateTime CustomTimeManager::GetCurrentTime() { return lastServerTime.AddSeconds(timeSinceLastUpdate); }

DateTime CustomTimeManager::ByDevice() { return DateTime::UtcNow() + aheadOfDevice + Clock::BaseOffset(); }

bool CustomTimeManager::KnowsDate() {
    return IsSynchronised() && (OpenQuestion::count == 0 || ByDevice().Date() == GetCurrentTime().Date());
}

bool CustomTimeManager::KnowsTime() {
    return IsSynchronised() && (OpenQuestion::count == 0 || ByDevice() <= GetCurrentTime().AddSeconds(mostDrift));
}

// A date that was never stored reads as the first day of all; one stored before the first answer is little later.
static bool IsMissing(DateTime date) { return date.Year() == 1; }

bool CustomTimeManager::IsNewDay(DateTime last, DateTime now) { return !IsMissing(last) && !Runs(last.Date(), &DateTime::Date, now); }

TimeSpan CustomTimeManager::Between(DateTime day, DateTime now) {
    return std::max({TimeSpan(), day.Date() - now, now - day.Date().AddDays(1)});
}

void CustomTimeManager::OnCreate() { UpdateServerTime(); }

void CustomTimeManager::OnFocus(bool gained) {
    hasFocus = gained;
    if (gained) UpdateServerTime();
}

// A net that wants a sign-in first answers too, with a page of its own.
static std::optional<DateTime> TimeIn(const HttpAnswer& answer) {
    const auto response = Json::TryRead<ServerTimeResponse>(answer.Body());
    return response ? DateTime::ParseIso(response->serverTime) : std::nullopt;
}

Routine CustomTimeManager::UpdateServerTime() {
    const DateTime asked = DateTime::UtcNow();
    auto answer = Http::Call("getServerTime", {}, timeLimit);
    const OpenQuestion question;
    co_await answer;
    const DateTime device = DateTime::UtcNow();
    if (std::abs((device - asked).TotalSeconds()) > timeLimit + mostDrift) {
        Log::Info("The phone slept over the question for the time, or its clock was set");
    } else if (const auto time = TimeIn(answer)) {
        serverDateTime = *time + Clock::BaseOffset();
        aheadOfDevice = *time - device;
        Log::Info("Server Time Updated: " + serverDateTime.ToText());
    } else {
        Log::Error("Error getting server time: " + (answer.Succeeded() ? "it doesn't say the present time" : answer.Error()));
    }
    Synchronise(device + aheadOfDevice);
}

void CustomTimeManager::Synchronise(DateTime utc) {
    lastServerTime = utc + Clock::BaseOffset();
    timeSinceLastUpdate = 0;
    if (!firstLoad) firstLoad = PrepareRun();
    WatchDate();
    Dots::AskAgain();
}

// What needs the date before a day begins. One that fails doesn't keep the others from their data; all are tried again after the next
// answer.
bool CustomTimeManager::PrepareRun() {
    const long failures = CountOfFailures();
    Guard("records of another date", [] { DatedRecords::FollowClock(GetCurrentTime()); });
    StoredMoments::CheckAll();
    // A user who was quicker than the first answer has no dates yet, however far he came.
    if (ProfilePreferences::IsFirstTime() <= 2 || IsMissing(DatetimePreferConfig::GetDailyMatch()))
        Guard("dates of a new game", [] { LocalCachingHome::Instance->PrepareTime(); });
    ClockEvents::OnFirstSynchronised.Raise();
    today = DateTime();
    WatchDate();
    return CountOfFailures() == failures;
}

// An answer that sets the clock back over midnight begins no day: yesterday's would be renewed, and then today's once more.
void CustomTimeManager::WatchDate() {
    if (!IsSynchronised() || HeldDay::Exists()) return;
    const DateTime now = GetCurrentTime(), before = std::exchange(latest, now);
    if (!IsMissing(today)) {
        if (IsFar(today, now)) {  // as if the game began then
            firstLoad = PrepareRun();
            return;
        }
        if (now.Date() > today || now.AddSeconds(mostDrift) < before) StoredMoments::CheckAll();
    }
    if (now.Date() <= today) return;
    today = now.Date();
    // The clock's own records of a day come before everybody else's.
    Guard("advertisements of the day", [&] { CheckNewDayAdsReward(); });
    Guard("currency tracking", [&] { CheckNewDayTrackingCurrency(); });
    ClockEvents::OnNewDay.Raise();
    ClockEvents::OnDayRenewed.Raise();
}

// A laptop sleeps and wakes without losing the focus, and a clock can be set beside the game.
bool CustomTimeManager::HasJumped() {
    const DateTime before = std::exchange(deviceTime, DateTime::UtcNow());
    return before.Year() > 1 && std::abs((deviceTime - before).TotalSeconds() - Frame::RealDelta()) > mostDrift;
}

void CustomTimeManager::OnUpdate() {
    if (HasJumped()) UpdateServerTime();
    const double passed = Frame::RealDelta() * Frame::TimeScale();
    timeSinceLastUpdate += passed;
    WatchDate();
    if (!hasFocus || passed > mostDrift) return;  // the game was in the background meanwhile
    onlineTimeCounter += passed;
    if (onlineTimeCounter < 1) return;
    onlineTimeCounter -= 1;
    const int played = SaturatedSum(RewardPreferences::GetTimeOnlineReward(), 1);
    const SaveChanges::Pause eachSecond;
    RewardPreferences::SetTimeOnlineReward(played);
    if (played % 60 == 0) Dots::AskAgain();  // some rewards come with the time
}

TimeSpan CustomTimeManager::GetTimeRemainResetLeaderboard() {
    return GetTimeUntilNextTrigger(4, lastServerTime - Clock::BaseOffset() + TimeSpan::FromSeconds(timeSinceLastUpdate));
}

TimeSpan CustomTimeManager::GetTimeUntilNextTrigger(int intervalHours, DateTime serverTimeUtc) {
    const std::int64_t block = intervalHours * 3600, passed = serverTimeUtc.TimeOfDay().ticks / TimeSpan::second;
    return {(block - passed % block) * TimeSpan::second};
}

void CustomTimeManager::CheckNewDayAdsReward() { AdQuotas::Today(); }

void CustomTimeManager::CheckNewDayTrackingCurrency() {
    const auto tracked = PlayerPrefTrackingCurrency::GetTrackingCurrency();
    if (!tracked || !Runs(tracked->DayInYear, &DateTime::DayOfYear)) ResetTrackingCurrencyData();
}

void CustomTimeManager::ResetTrackingCurrencyData() {
    auto tracked = std::make_shared<TrackingCurencyModel>();
    tracked->DayInYear = GetCurrentTime().DayOfYear();
    PlayerPrefTrackingCurrency::SetTrackingCurrency(tracked);
}

void CustomTimeManager::ShowTime() { Log::Info("Current Time: " + GetCurrentTime().ToText()); }
