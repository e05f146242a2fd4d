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
//         bool Runs(DateTime begin, DateTime now) const;    // in place of the running one, if it began then
//         int TakePoints();                                 // where there are points: leaves it without them
//         static void AddPoints(int points);                // and these to the running one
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
    explicit SeasonTurn(const Preference<KeptSeason>& key) : stored(key) {
        const KeptSeason kept = stored.Get();
        other = Json::TryRead<Season>(kept.season);  // none yet, or damaged
        if (!other) return;
        turn = DateTime::Parse(kept.turn).value_or(DateTime());
        isLater = kept.isLater;
    }

    // For StoredMoments::OnCheck. A clock that stands before the days of both, or between them, is slow: then the running one goes on.
    void GoBackIfEarly(DateTime now) {
        const DateTime tomorrow = now.AddHours(CustomTimeManager::hoursBetweenZones);
        if (isLater || turn <= tomorrow || other->LastDay() > tomorrow || !other->GoesOn(now)) return;
        Season later = Season::Read();
        Transaction transaction;
        Change(later, turn, true);
        if constexpr (hasPoints) Season::AddPoints(later.TakePoints());  // earned while the earlier one should have run
        transaction.Commit();
    }

    // The running season is over. False if the next one had begun before: it goes on, from the day that it had reached.
    bool GoOn(DateTime now, const std::function<void()>& beginNew) {
        if (GoForward(now)) return false;
        const Season ended = Season::Read();
        Transaction transaction;
        beginNew();
        Keep(ended, now, false);
        transaction.Commit();
        return true;
    }

    // To the one that was left for an earlier one, if its time has come.
    bool GoForward(DateTime now) {
        if (!isLater || !other->Runs(turn, now)) return false;
        // Days that have come by now were right, and the clock has been slow since: it keeps its points. A single one may be chance.
        const bool wasRight = other->LastDay().Date() > turn.Date() && other->LastDay() <= now;
        if constexpr (hasPoints)
            if (!wasRight) other->TakePoints();
        Change(Season::Read(), std::min(turn, now), false);
        return true;
    }

    // What the kept one names has got another number.
    void Edit(const std::function<void(Season&)>& change) {
        if (!other) return;
        change(*other);
        Keep(*other, turn, isLater);
    }

private:
    static constexpr bool hasPoints = requires(Season season) { season.TakePoints(); };

    void Change(const Season& running, DateTime begin, bool runsEarlier) {
        Transaction transaction;
        other->Write();
        Keep(running, begin, runsEarlier);
        transaction.Commit();
    }
    void Keep(const Season& season, DateTime begin, bool runsEarlier) {
        other = season;
        turn = begin;
        isLater = runsEarlier;
        stored.Set({Json::Write(season), begin.ToText(), isLater});
    }

    const Preference<KeptSeason>& stored;
    std::optional<Season> other;
    DateTime turn;
    bool isLater = false;
};
