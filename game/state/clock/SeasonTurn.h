// A date that was wrong for a while can end the season of a pass or a league, and begin the next one. So the season that doesn't run is
// kept: the two change places when the clock is right again, and once more when the later one's time has come.
//
//     struct Season {
//         …
//         RECORD(Season, …)
//         static Season Read();                             // the running one
//         void Write() const;                               // makes it the running one
//         DateTime LastDay() const;                         // that was counted in it
//         bool GoesOn(DateTime now) const;                  // its end hasn't come
//         int TakePoints();                                 // leaves it without them
//         static void AddPoints(int points);                // to the running one
//         bool Runs(DateTime begin, DateTime now) const;    // in place of the running one, if it began then
//     };
#pragma once
#include "base/time/DateTime.h"
#include "state/clock/CustomTimeManager.h"
#include "storage/JsonFromOutside.h"
#include "storage/Preference.h"
#include "storage/Storage.h"

struct KeptSeason {
    std::string season;    // as JSON; empty: none
    std::string turn;      // when the later of the two began
    bool isLater = false;  // than the running one
    RECORD(KeptSeason, season, turn, isLater)
};

template <class Season>
class SeasonTurn {
public:
    explicit SeasonTurn(const Preference<KeptSeason>& key)
        : stored(key), kept(key.Get()), turn(DateTime::Parse(kept.turn).value_or(DateTime())) {
        if (Json::TryRead<Season>(kept.season)) return;
        kept = {};  // none yet, or damaged
        turn = DateTime();
    }

    // For StoredMoments::OnCheck. A clock that stands before the days of both, or between them, is slow: then the running one goes on.
    void GoBackIfEarly(DateTime now) {
        const DateTime tomorrow = now.AddHours(CustomTimeManager::hoursBetweenZones);
        if (kept.isLater || turn <= tomorrow || Other().LastDay() > tomorrow || !Other().GoesOn(now)) return;
        Season later = Season::Read();
        Transaction transaction;
        Change(Other(), later, turn, true);
        Season::AddPoints(later.TakePoints());  // earned while the earlier one should have run
        transaction.Commit();
    }

    // The running season is over. False if the next one had begun before: it goes on, from the day that it had reached.
    bool GoOn(DateTime now, const std::function<void()>& beginNew) {
        if (GoForward(now)) return false;
        const Season ended = Season::Read();
        Transaction transaction;
        beginNew();
        stored.Set({Json::Write(ended), now.ToText()});
        transaction.Commit();
        return true;
    }

    // To the one that was left for an earlier one, if its time has come.
    bool GoForward(DateTime now) {
        if (!kept.isLater || !Other().Runs(turn, now)) return false;
        Season later = Other();
        // Days that have come by now were right, and the clock has been slow since: it keeps its points. A single one may be chance.
        const bool wasRight = later.LastDay().Date() > turn.Date() && later.LastDay() <= now;
        if (!wasRight) later.TakePoints();
        Change(later, Season::Read(), std::min(turn, now), false);
        return true;
    }

private:
    Season Other() const { return *Json::Read<Season>(kept.season); }
    void Change(const Season& running, const Season& other, DateTime begin, bool isLater) {
        Transaction transaction;
        running.Write();
        stored.Set({Json::Write(other), begin.ToText(), isLater});
        transaction.Commit();
    }

    const Preference<KeptSeason>& stored;
    KeptSeason kept;
    DateTime turn;
};
