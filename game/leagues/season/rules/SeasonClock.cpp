#include "leagues/season/rules/SeasonClock.h"

#include "leagues/season/rules/SeasonLeagueDataModel.h"

SeasonClock SeasonClock::At(DateTime now, DateTime start, bool isSettled) {
    const int today = MatchDayOfDate(now, start);
    const DateTime opening = now.Date() + opensAt;
    if (today < 1) return {.matchDay = 1, .phaseEnd = start.Date() + opensAt};
    if (isSettled || now >= opening + window)
        return {.matchDay = today == 1 ? 1 : std::min(today + 1, Season::matchDayCount),
                .isOver = today >= Season::matchDayCount,
                .phaseEnd = opening.AddDays(1)};
    if (now < opening) return {.matchDay = today, .phaseEnd = opening};
    // A minute that has begun is left to the player.
    return {.matchDay = today, .isOpen = true, .phaseEnd = (now + window).AddMinutes(-(now - opening).Minutes())};
}

DateTime SeasonClock::NextStart(DateTime now) {
    const DateTime opening = now.Date() + opensAt;
    return now < opening + window ? opening : opening.AddDays(1);
}
