// The ranking mode lives in UTC+7, wherever the player is. All times here are of that zone.
#pragma once
#include "base/time/DateTime.h"

namespace RankingClock {
inline DateTime FromUtc(DateTime utc) { return utc.AddHours(7); }
std::optional<DateTime> GetUtc7Time();  // none until the server has told it: the device's clock could be anything

constexpr int openingHour = 6;
inline bool CheckLocalTimeZone(DateTime now) { return now.Hour() >= openingHour; }  // matches can be begun
inline DateTime Opening(DateTime now) { return now.Date().AddHours(openingHour); }  // that of the same day
inline std::string OnPlayersClock(DateTime time) { return time.AddHours(-7).ToLocal().ToText("HH:mm"); }
// A week begins on Tuesday. Until the mode opens on that day, promotions are being made.
DateTime WeekStart(DateTime now);
inline bool IsPromoting(DateTime now) { return now.Date() == WeekStart(now) && !CheckLocalTimeZone(now); }
inline DateTime NextPromotion(DateTime now) { return WeekStart(now).AddDays(7); }
inline DateTime DayEnd(DateTime now) { return now.Date().AddDays(1).AddSeconds(-1); }
DateTime SeasonEnd(DateTime now);
// To the next reset of the arenas: every two hours from 06:10 on, the last one of a day at 00:10 of the next.
TimeSpan GetCountdownToNextEvent(DateTime now);
}  // namespace RankingClock
