// The game's clock: the time of the game's server, shown in the device's zone and carried on between two answers. A question that fails is
// answered by the device's clock, moved by what it differed from the last answer of this run; the next answer puts that right.
// Until the first question of a run has ended it stands at the first day of all; nothing that depends on the date may be settled then.
// Whoever waits for that, or renews something each day, listens to state/clock/ClockEvents.h.
#pragma once
#include "base/time/DateTime.h"
#include "scene/Routine.h"

class CustomTimeManager : public Component {
public:
    static constexpr bool LivesOn = true;
    static inline Ref<CustomTimeManager> Instance;

    static DateTime GetCurrentTime();
    static bool IsSynchronised() { return lastServerTime != DateTime(); }
    // Also false while the game, woken on another day, still asks for the time: nothing more is begun on yesterday.
    static bool KnowsDate();
    // Also false while it asks after any longer sleep: a wait that still seems to run may be over.
    static bool KnowsTime();
    // The server has answered in this run. Only what is shared with other managers waits for it.
    static bool HasServerTime() { return serverDateTime != DateTime(); }
    // Time zones lie up to 26 hours apart. So a day, week or month that hasn't come yet may have begun all the same, and doesn't begin
    // again: else changing the zone to and fro would begin it again and again.
    static constexpr double hoursBetweenZones = 26;
    template <class Period, class PeriodOf>
    static bool Runs(const Period& stored, PeriodOf periodOf, DateTime now = GetCurrentTime()) {
        for (const double ahead : {0.0, 24.0, hoursBetweenZones})
            if (stored == std::invoke(periodOf, now.AddHours(ahead))) return true;
        return false;
    }
    // How long before or after that day it is; none while it runs. The clock has jumped if no other time zone can tell why.
    static TimeSpan Between(DateTime day, DateTime now);
    static bool IsFar(DateTime day, DateTime now) { return Between(day, now).TotalHours() > hoursBetweenZones; }
    // The day of `last` doesn't run any more. A date that was never stored is no day.
    static bool IsNewDay(DateTime last, DateTime now = GetCurrentTime());

    Routine UpdateServerTime();
    // Until the next 0, 4, 8, ... o'clock of UTC.
    static TimeSpan GetTimeRemainResetLeaderboard();
    static TimeSpan GetTimeUntilNextTrigger(int intervalHours, DateTime serverTimeUtc);

    void CheckNewDayAdsReward();
    void CheckNewDayTrackingCurrency();
    void ResetTrackingCurrencyData();
    void ShowTime();

    bool firstLoad = false;  // everything that waits for the date was done

protected:
    void OnCreate() override;
    void OnFocus(bool gained) override;
    void OnUpdate() override;

private:
    static DateTime ByDevice();  // what the device's clock makes of the game's
    void Synchronise(DateTime utc);
    bool PrepareRun();
    void WatchDate();
    bool HasJumped();

    static inline DateTime serverDateTime, lastServerTime;
    static inline TimeSpan aheadOfDevice;          // the server, by its last answer
    static inline double timeSinceLastUpdate = 0;  // seconds
    DateTime today;                                // the last day that was announced
    DateTime latest;                               // that the game's clock showed
    DateTime deviceTime;                           // as the last frame saw it
    double onlineTimeCounter = 0;
    bool hasFocus = true;
    REFLECTED
};
