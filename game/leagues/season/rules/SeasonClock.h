// The season league runs on the device's clock: one match day each date, to be played in the half hour from 14:00.
#pragma once
#include "base/time/DateTime.h"

struct SeasonClock {
    static constexpr TimeSpan opensAt{14 * TimeSpan::hour}, window{30 * TimeSpan::minute};

    int matchDay = 0;    // the one being played, or the next; it stays 1 on the first date, and never passes the last
    int nextToPlay = 0;  // the one of the open window, or of the next; after the last it is the new season's first
    bool isOpen = false;
    bool isOver = false;   // the season's last window has shut
    int DaysLeft() const;  // after the match day
    DateTime phaseEnd{};   // when the window shuts, or the next one opens

    // All times are local. `isSettled`: today's match needs no window any more.
    static SeasonClock At(DateTime now, DateTime start, bool isSettled);
    static int MatchDayOfDate(DateTime now, DateTime start) { return (now.Date() - start.Date()).Days() + 1; }
    static DateTime NextStart(DateTime now);  // the next window that isn't over
    static bool IsWindow(DateTime now) { return now >= now.Date() + opensAt && now < now.Date() + opensAt + window; }
};
