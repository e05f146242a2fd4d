/*
 * Works out the dates of the ranking mode from a given UTC+7 time, which GetUtc7Time supplies.
 */
#include "ranking/rules/RankingClock.h"

#include "state/clock/CustomTimeManager.h"
#include "state/clock/Recurring.h"

std::optional<DateTime> RankingClock::GetUtc7Time() {
    if (!CustomTimeManager::HasServerTime()) return std::nullopt;
    return FromUtc(CustomTimeManager::GetCurrentTime() - Clock::BaseOffset());
}

DateTime RankingClock::WeekStart(DateTime now) {
    constexpr int tuesday = 2;
    // Adding 7 keeps the dividend positive: a Monday (1) goes back 6 days, a Thursday (4) goes
    // back 2.
    return now.Date().AddDays(-((now.DayOfWeek() + 7 - tuesday) % 7));
}

DateTime RankingClock::SeasonEnd(DateTime now) {
    const DateTime first(2025, 6, 30, 23), second(2025, 7, 31, 23);
    return now < first ? first : Recurring::Next(second, Recurring::Monthly, now);
}

TimeSpan RankingClock::GetCountdownToNextEvent(DateTime now) {
    DateTime reset = now.Date().AddHours(6).AddMinutes(10);
    while (reset <= now) reset = reset.AddHours(2);
    // At 07:00 this is 1:10; at exactly 08:10 it is two hours, not zero.
    return reset - now;
}
