#include "state/clock/CustomTimeManager.h"

#include "account/DataSeverSaveLoad.h"
#include "base/Log.h"
#include "coach/CoachManagerDataManager.h"
#include "passes/StarPassDataManager.h"
#include "rewards/DailyRewardDataManager.h"
#include "scene/Frame.h"
#include "scouting/GachaDataManager.h"
#include "services/Http.h"
#include "state/preferences/DatetimePreferConfig.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/preferences/RewardPreferences.h"
#include "state/session/LocalCachingHome.h"
#include "state/wallet/PlayerPrefTrackingCurrency.h"

COMPONENT(CustomTimeManager, Component, )

namespace {
struct ServerTimeResponse {
    std::string serverTime;
    RECORD(ServerTimeResponse, serverTime)
};
constexpr double timeLimit = 30;
}  // namespace

DateTime CustomTimeManager::GetCurrentTime() { return lastServerTime.AddSeconds(timeSinceLastUpdate); }

// A date that was never stored reads as the first day of all; one stored before the first answer is little later.
static bool IsMissing(DateTime date) { return date.Year() == 1; }

bool CustomTimeManager::IsNewDay(DateTime last) { return !IsMissing(last) && last.DayOfYear() != GetCurrentTime().DayOfYear(); }

void CustomTimeManager::OnCreate() { UpdateServerTime(); }

void CustomTimeManager::OnFocus(bool gained) {
    hasFocus = gained;
    if (gained) UpdateServerTime();
}

Routine CustomTimeManager::UpdateServerTime() {
    auto answer = Http::Call("getServerTime", {}, timeLimit);
    co_await answer;
    if (answer.Succeeded())
        Synchronise(answer.Body());
    else
        Log::Error("Error getting server time: " + answer.Error());
}

void CustomTimeManager::Synchronise(const std::string& answer) {
    ServerTimeResponse response;
    Json::Fill(response, answer);
    serverDateTime = lastServerTime = DateTime::ParseIso(response.serverTime).value() + Clock::BaseOffset();
    timeSinceLastUpdate = 0;
    if (!firstLoad) firstLoad = PrepareRun();
    Log::Info("Server Time Updated: " + serverDateTime.ToText());
}

// What needs the date, once a run. One that fails doesn't keep the others from their data; all are tried again after the next answer.
bool CustomTimeManager::PrepareRun() {
    bool worked = true;
    const auto prepare = [&](const char* what, auto work) { worked &= Guard(what, work); };
    prepare("advertisements of the day", [&] { CheckNewDayAdsReward(); });
    prepare("currency tracking", [&] { CheckNewDayTrackingCurrency(); });
    prepare("login calendar", [] { DailyRewardDataManager::Instance->InitDataAfterLoadTime(); });
    // A user who met the game without a network has no dates yet, however far he came.
    if (ProfilePreferences::IsFirstTime() <= 2 || IsMissing(DatetimePreferConfig::GetDailyMatch()))
        prepare("dates of a new game", [] { LocalCachingHome::Instance->PrepareTime(); });
    prepare("star pass", [] {
        StarPassDataManager::Instance->InitDataOnStart();
        StarPassDataManager::Instance->CalculateDataSummary();
        StarPassDataManager::Instance->dateChecker->CheckNewDay();
    });
    prepare("coach", [] { CoachManagerDataManager::Instance->InitDataManager(); });
    prepare("scouting", [] { GachaDataManager::Instance->InitOnStartGame(); });
    return worked;
}

void CustomTimeManager::OnUpdate() {
    const double passed = Frame::RealDelta() * Frame::TimeScale();
    timeSinceLastUpdate += passed;
    if (!hasFocus) return;
    onlineTimeCounter += passed;
    if (onlineTimeCounter < 1) return;
    onlineTimeCounter -= 1;
    RewardPreferences::SetTimeOnlineReward(RewardPreferences::GetTimeOnlineReward() + 1);
}

TimeSpan CustomTimeManager::GetTimeRemainResetLeaderboard() {
    return GetTimeUntilNextTrigger(4, lastServerTime - Clock::BaseOffset() + TimeSpan::FromSeconds(timeSinceLastUpdate));
}

TimeSpan CustomTimeManager::GetTimeUntilNextTrigger(int intervalHours, DateTime serverTimeUtc) {
    const std::int64_t block = intervalHours * 3600, passed = serverTimeUtc.TimeOfDay().ticks / TimeSpan::second;
    return {(block - passed % block) * TimeSpan::second};
}

void CustomTimeManager::CheckNewDayAdsReward() {
    const auto quotas = RewardPreferences::GetAdsDailyQuantity();
    if (!quotas || quotas->DayInYear != GetCurrentTime().DayOfYear()) ResetAdsReward();
}

void CustomTimeManager::ResetAdsReward() {
    QuantityDailyAds quotas;
    quotas.DayInYear = GetCurrentTime().DayOfYear();
    quotas.Quantity = 6;
    quotas.Home = quotas.ResetTransferByGold = 3;
    quotas.Gold = quotas.Transfer = quotas.RecoveryEnergy = quotas.GachaStandard = quotas.GachaSilver = quotas.GachaGold = 1;
    RewardPreferences::SetAdsDailyQuantity(std::make_shared<QuantityDailyAds>(quotas));
}

void CustomTimeManager::CheckNewDayTrackingCurrency() {
    const auto tracked = PlayerPrefTrackingCurrency::GetTrackingCurrency();
    if (!tracked)
        ResetTrackingCurrencyData();
    else if (tracked->DayInYear != GetCurrentTime().DayOfYear())
        PushEventTrackingCurrency();
}

void CustomTimeManager::ResetTrackingCurrencyData() {
    auto tracked = std::make_shared<TrackingCurencyModel>();
    tracked->DayInYear = GetCurrentTime().DayOfYear();
    PlayerPrefTrackingCurrency::SetTrackingCurrency(tracked);
}

Routine CustomTimeManager::PushEventTrackingCurrency() {
    while (!DataSeverSaveLoad::Instance || !DataSeverSaveLoad::Instance->isFirebaseReady) co_await NextFrame{};
    ResetTrackingCurrencyData();
}

void CustomTimeManager::ShowTime() { Log::Info("Current Time: " + GetCurrentTime().ToText()); }
