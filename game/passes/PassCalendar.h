// The seasons, weeks and days of both star passes, by the game's clock. A season is a month, a week runs from Monday to Sunday.
#pragma once
#include "base/time/DateTime.h"

namespace PassCalendar {
// The first day of the running season: this month's, unless the day that was counted last lies in a later one.
DateTime Season(const std::string& lastDay);
// A season that a history of this month (0 is January) and the day that was counted last don't belong to.
bool IsNewSeason(DateTime season, std::optional<int> monthOfHistory, const std::string& lastDay);
inline DateTime EndOfSeason(DateTime season) { return season.AddMonths(1).AddSeconds(-1); }
DateTime EndOfWeek(DateTime time);
int GetWeekOfYear(DateTime time);  // week 1 is the first with four days in the year
TimeSpan Until(DateTime end);      // never less than nothing

// What a look at the clock finds, and the two texts to store after it.
struct Turn {
    bool isNewDay = false, isNewWeek = false;  // the very first look begins a day, but no week
    std::string day, endOfWeek;
};
Turn Look(const std::string& lastDay, const std::string& endOfWeek);
DateTime Read(const std::string& stored);  // the first day of all if it is no date
}  // namespace PassCalendar
