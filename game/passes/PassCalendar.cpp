#include "passes/PassCalendar.h"

#include "state/clock/CustomTimeManager.h"

static DateTime MonthOf(DateTime time) { return {time.Year(), time.Month(), 1}; }

namespace PassCalendar {
DateTime Read(const std::string& stored) { return DateTime::Parse(stored).value_or(DateTime()); }

DateTime Season(const std::string& lastDay) { return MonthOf(std::max(CustomTimeManager::GetCurrentTime(), Read(lastDay))); }

bool IsNewSeason(DateTime season, std::optional<int> monthOfHistory, const std::string& lastDay) {
    const std::optional<DateTime> last = DateTime::Parse(lastDay);
    return (last && *last < season) || (monthOfHistory && *monthOfHistory != season.Month() - 1);
}

DateTime EndOfWeek(DateTime time) { return time.Date().AddDays((7 - time.DayOfWeek()) % 7 + 1).AddSeconds(-1); }

int GetWeekOfYear(DateTime time) {
    const DateTime thursday = EndOfWeek(time).AddDays(-3);
    return (thursday.DayOfYear() - 1) / 7 + 1;
}

TimeSpan Until(DateTime end) { return std::max(TimeSpan(), end - CustomTimeManager::GetCurrentTime()); }

Turn Look(const std::string& lastDay, const std::string& endOfWeek) {
    const DateTime now = CustomTimeManager::GetCurrentTime(), sunday = EndOfWeek(now);
    if (lastDay.empty()) return {true, false, now.ToText(), sunday.ToText()};
    // A day before the season's first, after a flight west, counts for nothing.
    const bool isNewDay = Read(lastDay).Date() != now.Date() && now >= Season(lastDay);
    const bool isNewWeek = Read(endOfWeek) < sunday;
    return {isNewDay, isNewWeek, isNewDay ? now.ToText() : lastDay, isNewWeek ? sunday.ToText() : endOfWeek};
}
}  // namespace PassCalendar
