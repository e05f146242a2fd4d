/*
 * Works out where the season stands from the current time, its start and whether today's match is
 * settled. The cases are tested in order: before the start, after the last date, today's window
 * done, not yet open, and open. Each relies on the earlier ones having been ruled out.
 */
#include "leagues/season/rules/SeasonClock.h"

#include "leagues/season/rules/SeasonLeagueDataModel.h"

SeasonClock SeasonClock::At(DateTime now, DateTime start, bool isSettled) {
    const int today = MatchDayOfDate(now, start);
    const DateTime opening = now.Date() + opensAt;
    if (today < 1) return {.matchDay = 1, .nextToPlay = 1, .phaseEnd = start.Date() + opensAt};
    if (today > Season::matchDayCount)
        return {
            .matchDay = Season::matchDayCount, .nextToPlay = 1, .isOver = true, .phaseEnd = now < opening ? opening : opening.AddDays(1)};
    // A settled match ends the day early, even before the window opens. On date 3 both numbers
    // move on to 4; on the last date the match day stays and the remainder of 0 makes the next one
    // 1.
    if (isSettled || now >= opening + window)
        return {.matchDay = today == 1 ? 1 : std::min(today + 1, Season::matchDayCount),
                .nextToPlay = today % Season::matchDayCount + 1,
                .isOver = today == Season::matchDayCount,
                .phaseEnd = opening.AddDays(1)};
    // Past this line the window is open. At 14:10:30 the end is 14:40:30 less ten whole minutes,
    // which is 14:30:30.
    if (now < opening) return {.matchDay = today, .nextToPlay = today, .phaseEnd = opening};
    // A minute that has begun is left to the player.
    return {.matchDay = today, .nextToPlay = today, .isOpen = true, .phaseEnd = (now + window).AddMinutes(-(now - opening).Minutes())};
}

int SeasonClock::DaysLeft() const { return Season::matchDayCount - matchDay; }

DateTime SeasonClock::NextStart(DateTime now) {
    const DateTime opening = now.Date() + opensAt;
    // The end is exclusive: 14:29 still gives today's opening, 14:30 gives tomorrow's.
    return now < opening + window ? opening : opening.AddDays(1);
}
