// A date that is wrong for a while can end the season of a pass or a league, and begin another. So two are kept whole beside the running
// one: the one before it, and the one that the clock has gone back from. Each goes on when its days have come.
//
//     struct Season {
//         …
//         RECORD(Season, …)
//         static Season Read();                 // the running one
//         void Write() const;                   // makes it the running one, as it stands today
//         DateTime LastDay() const;             // that was counted in it
//         bool GoesOn(DateTime now) const;      // it has begun, and its end hasn't come
//         int Points() const;                   // how far he has come in it
//         static void AddPoints(int points);    // to the running one, where what is won in one season may count in another
//         void Settle(DateTime now);            // where he can have won something that waits: the mail brings it
//     };
#pragma once
#include "base/time/DateTime.h"
#include "state/clock/CustomTimeManager.h"
#include "storage/JsonFromOutside.h"
#include "storage/Preference.h"
#include "storage/Storage.h"

struct KeptSeasons {
    std::string earlier, later;  // as JSON; empty: none
    int points = 0;              // that the running one had when it took another's place
    RECORD(KeptSeasons, earlier, later, points)
};

template <class Season>
class SeasonTurn {
public:
    explicit SeasonTurn(const Preference<KeptSeasons>& key) : stored(key) {
        const KeptSeasons kept = stored.Get();
        earlier = Json::TryRead<Season>(kept.earlier);  // none yet, or damaged
        later = Json::TryRead<Season>(kept.later);
        points = kept.points;
    }

    // For StoredMoments::OnCheck: before a date can begin or end anything. `lastDay` is the running season's.
    void FollowClock(DateTime now, DateTime lastDay) {
        const bool hasGoneBack = lastDay > now.AddHours(CustomTimeManager::hoursBetweenZones);
        if (!hasGoneBack && !later) return;
        Season running = Season::Read();
        const bool runs = running.GoesOn(now);
        const auto goesOn = [&](const std::optional<Season>& kept) {
            return kept && kept->GoesOn(now) && (!runs || IsBetter(*kept, running));
        };
        Transaction transaction;
        if (hasGoneBack && !runs && (!later || later->Points() <= running.Points() - points)) later = running;
        if (goesOn(later)) {
            if constexpr (requires { running.Settle(now); }) running.Settle(now);
            // Once the running one has begun by itself, or before its own days, nothing of the later one was won in it.
            const bool wasSlow = later->LastDay().Date() <= now.Date() && !(earlier && earlier->LastDay() <= running.LastDay());
            if (!wasSlow) points = running.Points();
            TakeItsPlace(running, *later);
            earlier = running;
            later.reset();
        } else if (goesOn(earlier)) {
            TakeItsPlace(running, *earlier);
            earlier.reset();
        } else if (hasGoneBack) {
            if (runs) running.Write();
            points = running.Points();
        }
        // One that is over by now as well waits for GoOn.
        if (later && HasCome(now) && (later->GoesOn(now) || Season::Read().GoesOn(now))) later.reset();
        Store();
        transaction.Commit();
    }

    // The running season is over.
    void GoOn(const std::function<void()>& beginNew) {
        Transaction transaction;
        Season ended = Season::Read();
        const DateTime now = CustomTimeManager::GetCurrentTime();
        if (later && HasCome(now)) {
            // A slow clock had left it, and one that is ahead has come since: it is the one to go back to.
            if (carriesPoints || IsBetter(*later, ended)) {
                TakeItsPlace(ended, *later);
                ended = Season::Read();
            }
            later.reset();
        }
        // Settled before it is kept, or each turn of the clock would bring its reward again.
        if constexpr (requires { ended.Settle(DateTime()); }) ended.Settle(now);
        if (!earlier || ended.Points() > 0) earlier = ended;
        if (later && later->Points() == 0) later.reset();  // only begun by a wrong date: it would be a short one
        beginNew();
        points = 0;
        Store();
        transaction.Commit();
    }

    // What the kept ones name has got another number.
    void Edit(const std::function<void(Season&)>& change) {
        for (std::optional<Season>* kept : {&earlier, &later})
            if (*kept) change(**kept);
        if (earlier || later) Store();
    }

private:
    static constexpr bool carriesPoints = requires { Season::AddPoints(0); };

    static std::pair<int, DateTime> Progress(const Season& season) { return {season.Points(), season.LastDay()}; }
    // Of two that are even the kept one has lost no day. A pass needs none back, and may have got on with its missions.
    static bool IsBetter(const Season& kept, const Season& running) {
        return carriesPoints ? kept.Points() > running.Points() : Progress(kept) > Progress(running);
    }
    // Nobody can know which date was right, so what was won by the other one isn't lost.
    void TakeItsPlace(const Season& running, const Season& next) {
        next.Write();
        if constexpr (carriesPoints)
            if (const int won = running.Points() - points; won > 0) Season::AddPoints(won);
        points = Season::Read().Points();
    }
    bool HasCome(DateTime now) const { return later->LastDay().Date() <= now.Date(); }
    void Store() const {
        const auto textOf = [](const std::optional<Season>& kept) { return kept ? Json::Write(*kept) : ""; };
        stored.Set({textOf(earlier), textOf(later), points});
    }

    const Preference<KeptSeasons>& stored;
    std::optional<Season> earlier, later;
    int points = 0;
};
