// A date that was wrong for a while can end the season of a pass or a league, and begin the next one. So the season that doesn't run is
// kept: the two change places when the clock is right again, and once more when the later one's time has come.
//
//     struct Season {
//         …
//         RECORD(Season, …)
//         static Season Read();                             // the running one
//         void Write() const;                               // makes it the running one
//         DateTime LastDay() const;                         // that was counted in it
//         int TakePoints();                                 // leaves it without them
//         static void AddPoints(int points);                // to the running one
//         static bool Runs(DateTime begin, DateTime now);   // one that began then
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

    // For StoredMoments::OnCheck. A clock that stands before the days of both is slow: then the running one goes on.
    void GoBackIfEarly(DateTime now) {
        const DateTime tomorrow = now.AddHours(CustomTimeManager::hoursBetweenZones);
        if (kept.isLater || turn <= tomorrow || Other().LastDay() > tomorrow) return;
        Season later = Season::Read();
        const int points = later.TakePoints();  // earned while the earlier one should have run
        Transaction transaction;
        Change(later, turn, true);
        Season::AddPoints(points);
        transaction.Commit();
    }

    // The running season is over.
    void GoOn(DateTime now, const std::function<void()>& beginNew) {
        const Season ended = Season::Read();
        if (kept.isLater && Season::Runs(turn, now)) return Change(ended, std::min(turn, now), false);
        Transaction transaction;
        beginNew();
        stored.Set({Json::Write(ended), now.ToText()});
        transaction.Commit();
    }

private:
    Season Other() const { return *Json::Read<Season>(kept.season); }
    void Change(const Season& running, DateTime begin, bool isLater) {
        Transaction transaction;
        Other().Write();
        stored.Set({Json::Write(running), begin.ToText(), isLater});
        transaction.Commit();
    }

    const Preference<KeptSeason>& stored;
    KeptSeason kept;
    DateTime turn;
};
