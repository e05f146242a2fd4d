/*
 * Keeps the login calendar: which day it is, what the days of this month and the next give, and
 * what was claimed. InitDataAfterLoadTime sets all of that from the clock, the stored history and
 * the shipped list, and FollowClock calls it again once the day is over. A claim changes a copy of
 * the history, stores it and pays inside one transaction, and replaces the copy in memory only
 * after the commit. The red dot at the end asks the same questions as the screen.
 */
#include "rewards/calendar/DailyRewardDataManager.h"

#include <ranges>

#include "data/store/DatabaseManager.h"
#include "data/store/JsonDataManager.h"
#include "passes/StarPassMissionClaimLogic.h"
#include "rewards/calendar/RewardFromDataDailyReward.h"
#include "state/clock/ClockEvents.h"
#include "state/clock/CustomTimeManager.h"
#include "state/session/Dots.h"
#include "state/wallet/PlayerPrefTrackingCurrency.h"
#include "storage/Storage.h"

COMPONENT(DailyRewardDataManager, Component, )

namespace {
using Days = std::vector<DailyRewardDayData>;
constexpr TypeJsonData historyFile = TypeJsonData::HistoryDailyClaim;

// Counts real days, so leap years and month lengths need no table.
int DaysOf(DateTime first, int months) { return (first.AddMonths(months) - first).Days(); }

Days Part(const Days& days, int skip, int count) {
    const auto part = days | std::views::drop(skip) | std::views::take(count);
    return {part.begin(), part.end()};
}

const Days& Year() {
    // Loaded on first use and kept for the rest of the run.
    static const auto year = Json::Load<DailyRewardData>(DatabaseManager::ShippedFile().parent_path() / "rewards/DailyRewardData.json");
    return year->ListDailyRewardData;
}

// After the year's last day the list begins again.
Days DaysFrom(DateTime first, int count) {
    Days days;
    // DayOfYear counts from 1. 31 December of a common year reads index 364 and the next day index
    // 0; index 365 is reached only in a leap year.
    for (int day = 0; day < count; day++) days.push_back(Year().at(first.AddDays(day).DayOfYear() - 1));
    return days;
}

// Once all milestones are taken they begin again, with the days after the last claimed one.
void CheckResetLoginPoint(HistoryRewardDaily& history) {
    // One open milestone is enough to keep the round going. The list must have its full length by
    // now, because an empty one would count as all taken.
    if (std::ranges::count(history.ListPointClaimState, 0) > 0) return;
    std::ranges::fill(history.ListPointClaimState, 0);
    const auto& days = history.ListDailyClaimState;
    // Searching from the back gives the index after the last claimed day: with the 12th claimed
    // last, at index 11, this is 12. With no claimed day it is 0.
    history.startPointDay = static_cast<int>(days.rend() - std::find(days.rbegin(), days.rend(), 1));
}

std::shared_ptr<HistoryRewardDaily> StoredHistory() {
    JsonDataManager& files = *JsonDataManager::Instance;
    return files.CheckExistFile(historyFile) ? files.LoadDataJsonFileByType<HistoryRewardDaily>(historyFile) : nullptr;
}

// A month that has begun in another time zone goes on.
DateTime DayOf(const std::shared_ptr<HistoryRewardDaily>& stored) {
    const DateTime now = CustomTimeManager::GetCurrentTime();
    const auto monthOf = [](DateTime day) { return std::pair(day.Year(), day.Month()); };
    const std::pair month = stored ? std::pair(stored->startYear, stored->startMonth) : monthOf(now);
    const bool isAhead = month != monthOf(now) && CustomTimeManager::Runs(month, monthOf, now);
    // With a stored April and a clock still on 31 March, today becomes 1 April. The history then
    // matches its month and isn't replaced by an empty one.
    return isAhead ? DateTime(now.Year(), now.Month(), 1).AddMonths(1) : now;
}

HistoryRewardDaily InitHistoryClaim(const std::shared_ptr<HistoryRewardDaily>& stored, DateTime today, int length) {
    // With no save at all, points count from today: on the 10th that is index 9. When an older
    // save exists they count from the first of the month.
    HistoryRewardDaily history{{}, {}, today.Month(), stored ? 0 : today.Day() - 1};
    const bool isOfThisYear = stored && (stored->startYear == 0 || stored->startYear == today.Year());
    // A save without a year, marked by 0, is taken as this year's if its month fits. Any other
    // month starts with empty claims.
    if (isOfThisYear && stored->startMonth == today.Month()) history = *stored;
    history.startYear = today.Year();
    // Pads short lists with 0 for unclaimed and cuts long ones, so the later at() calls find every
    // day and milestone.
    history.ListDailyClaimState.resize(length);
    history.ListPointClaimState.resize(DailyRewardDataManager::milestones.size());
    CheckResetLoginPoint(history);
    // Compared as text, so a history that needed no change isn't written again.
    if (!stored || Json::Write(history) != Json::Write(*stored)) DailyRewardDataManager::SaveDataAfterClaim(history);
    return history;
}

void Pay(const Reward& reward) {
    PlayerPrefTrackingCurrency::Add(&CashInComeModelTracking::DailyLogin, reward.coins);
    reward.Pay();
}
}  // namespace

void DailyRewardDataManager::OnCreate() {
    ClockEvents::OnFirstSynchronised.Add(*this, [this] { InitDataAfterLoadTime(); });
}

// January 2024 gives 31 + 29 = 60.
int DailyRewardDataManager::GetTotalDaysOfTwoConsecutiveMonths(int year, int startMonth) { return DaysOf({year, startMonth, 1}, 2); }

void DailyRewardDataManager::InitDataAfterLoadTime() {
    if (!CustomTimeManager::IsSynchronised()) return;
    // The save is read before the day, because DayOf needs its month to decide which day counts as
    // today.
    const auto stored = StoredHistory();
    const DateTime today = DayOf(stored), first(today.Year(), today.Month(), 1);
    const int length = GetTotalDaysOfTwoConsecutiveMonths(today.Year(), today.Month());
    // Built before anything is stored or replaced: if the shipped list is too short, at() throws
    // here and the old state stands.
    Days days = DaysFrom(first, length);
    _historyRewardDaily = InitHistoryClaim(stored, today, length);
    window = std::move(days);
    _startDay = first;
    _currentDay = today.Day();
}

// Only forward: an answer that sets the clock back over a month's end would wipe the new month's claims.
bool DailyRewardDataManager::FollowClock() {
    if (!CustomTimeManager::IsSynchronised()) return false;
    // The first of the month plus the day's number is the next midnight: 1 March and day 5 give 6
    // March. Asking earlier than that changes nothing.
    if (CustomTimeManager::GetCurrentTime() >= _startDay.AddDays(_currentDay)) InitDataAfterLoadTime();
    return true;
}

// An unknown day is reported as claimed, so nothing can be claimed before the clock is
// synchronised.
bool DailyRewardDataManager::StateRewardToday() { return !FollowClock() || IsTodayClaimed(); }

void DailyRewardDataManager::SaveDataAfterClaim(const HistoryRewardDaily& history) {
    JsonDataManager::Instance->SaveDataJsonFileByType(history, historyFile);
}

std::optional<Reward> DailyRewardDataManager::ClaimToday() {
    if (StateRewardToday()) return std::nullopt;
    // Made once, ahead of the transaction, so a random quantity is the same in the payment and in
    // the returned reward.
    const Reward reward = RewardFromDataDailyReward::GenerateRewardByEnum(window.at(_currentDay - 1));
    HistoryRewardDaily history = _historyRewardDaily;
    history.ListDailyClaimState.at(_currentDay - 1) = 1;
    Transaction transaction;
    SaveDataAfterClaim(history);
    StarPassMissionClaimLogic::UpdateClaimDailyPackMission();
    Pay(reward);
    transaction.Commit();
    // If something above throws, memory still shows the day as unclaimed.
    _historyRewardDaily = history;
    return reward;
}

std::optional<Reward> DailyRewardDataManager::ClaimMilestone(int milestone) {
    // FollowClock has to run first, since a new month changes the points that are compared here.
    if (!FollowClock() || LoginPoints() < milestones.at(milestone).points) return std::nullopt;
    HistoryRewardDaily history = _historyRewardDaily;
    // Marks the copy and looks at the old value in one step; if it was already claimed, the copy
    // is simply dropped. Taking the last milestone doesn't begin a new round here, that waits for
    // the next InitDataAfterLoadTime.
    if (std::exchange(history.ListPointClaimState.at(milestone), 1) != 0) return std::nullopt;
    const Reward reward = Reward::Of(milestones[milestone].kind, milestones[milestone].quantity);
    Transaction transaction;
    SaveDataAfterClaim(history);
    Pay(reward);
    transaction.Commit();
    _historyRewardDaily = history;
    return reward;
}

// The claimed flag adds 1 to the index: on the 31st, once claimed, it reads index 31, the first of
// the next month. The second month in the window makes that possible.
const DailyRewardDayData& DailyRewardDataManager::CURRENT_DAY_REWARD() const { return window.at(_currentDay - 1 + IsTodayClaimed()); }
Days DailyRewardDataManager::GetFirstMonthListRewards() const { return Part(window, 0, DaysOf(_startDay, 1)); }
Days DailyRewardDataManager::GetSecondMonthListRewards() const {
    return Part(window, DaysOf(_startDay, 1), DaysOf(_startDay.AddMonths(1), 1));
}

int DailyRewardDataManager::LoginPoints() const {
    const HistoryRewardDaily& history = _historyRewardDaily;
    // Counts claimed days from startPointDay on, so days used for an earlier round don't count
    // again. max keeps a negative stored value away from drop, which needs 0 or more.
    return static_cast<int>(std::ranges::count(history.ListDailyClaimState | std::views::drop(std::max(0, history.startPointDay)), 1));
}

bool DailyRewardDataManager::HasMilestone() {
    if (!FollowClock()) return false;
    for (std::size_t i = 0; i < milestones.size(); i++)
        if (LoginPoints() >= milestones[i].points && _historyRewardDaily.ListPointClaimState.at(i) == 0) return true;
    return false;
}

// Registered at program start, but the calendar is looked up on each call, as it may not exist
// yet. Before the clock is synchronised both questions come out as nothing to claim, so there is
// no dot.
static const bool hasCalendarDot = Dots::Add("DailyRewardScreen", [] {
    const auto& calendar = DailyRewardDataManager::Instance;
    return calendar && (!calendar->StateRewardToday() || calendar->HasMilestone());
});
