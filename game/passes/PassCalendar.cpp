/*
 * Works out seasons, weeks and days from the game's clock and from stored texts. It saves nothing
 * itself: Look hands back the texts for its caller to store. Later stored dates win over the
 * clock, so setting it back neither reopens an old season nor counts a day twice.
 */
#include "passes/PassCalendar.h"

#include "state/clock/CustomTimeManager.h"
#include "state/clock/StoredMoments.h"
#include "state/preferences/RewardPreferences.h"

static const bool areKnown = [] {
    using Stored = RewardPreferences;
    for (const auto* day : {&Stored::DailyLoginDayStarPassKey, &Stored::DailyLoginDayStarPassNewKey}) StoredMoments::Add(*day);
    for (const auto* endOfWeek : {&Stored::LastWeekStarPassKey, &Stored::LastWeekStarPassNewKey})
        StoredMoments::Add(*endOfWeek, TimeSpan{7 * TimeSpan::day});
    return true;
}();

static DateTime MonthOf(DateTime time) { return {time.Year(), time.Month(), 1}; }

namespace PassCalendar {
DateTime Read(const std::string& stored) { return DateTime::Parse(stored).value_or(DateTime()); }

// With the clock on 3 May and 10 June counted last, the season is still that of 1 June.
DateTime Season(const std::string& lastDay) { return MonthOf(std::max(CustomTimeManager::GetCurrentTime(), Read(lastDay))); }

// After 28 April, a season from 1 May is new if the history's month is 3 (April) or there is none.
// Without a last day only a history of another month makes it new.
bool IsNewSeason(DateTime season, std::optional<int> monthOfHistory, const std::string& lastDay) {
    const std::optional<DateTime> last = DateTime::Parse(lastDay);
    if (!last) return monthOfHistory && *monthOfHistory != season.Month() - 1;
    // A history of another month than the last day's was begun by a clock that has been wrong since, or before: it goes on.
    return *last < season && (!monthOfHistory || *monthOfHistory == last->Month() - 1);
}

// Sunday is day 0 and adds no days, Monday is 1 and adds 6; one more day less a second gives
// Sunday 23:59:59. Without the remainder a Sunday would end a week late.
DateTime EndOfWeek(DateTime time) { return time.Date().AddDays((7 - time.DayOfWeek()) % 7 + 1).AddSeconds(-1); }

int GetWeekOfYear(DateTime time) {
    // A week belongs to the year of its Thursday: if 1 January is a Friday, the Thursday is 31
    // December and the week is the old year's 53rd.
    const DateTime thursday = EndOfWeek(time).AddDays(-3);
    return (thursday.DayOfYear() - 1) / 7 + 1;
}

TimeSpan Until(DateTime end) { return std::max(TimeSpan(), end - CustomTimeManager::GetCurrentTime()); }

Turn Look(const std::string& lastDay, const std::string& endOfWeek) {
    const DateTime now = CustomTimeManager::GetCurrentTime(), sunday = EndOfWeek(now);
    if (lastDay.empty()) return {true, false, now.ToText(), sunday.ToText()};
    // Only the dates count, not the hours. An unreadable text reads as the earliest date and so as
    // a past day or week.
    const bool isNewDay = Read(lastDay).Date() < now.Date();
    const bool isNewWeek = Read(endOfWeek) < sunday;
    return {isNewDay, isNewWeek, isNewDay ? now.ToText() : lastDay, isNewWeek ? sunday.ToText() : endOfWeek};
}
}  // namespace PassCalendar
