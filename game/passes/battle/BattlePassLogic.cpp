/*
 * Runs the battle pass from stored preferences: the level with its experience, a state for each
 * level of both tracks, and the days left with the date they were counted on. Strip joins these
 * with the table's rows into cells, and both the claims and the dot work from those cells. The
 * claims go through Buy, which is given the reward, a check that something waits, and the step
 * that marks it claimed. LoadDataTimerBattlePass has to run before a new day's bonuses, because it
 * is what starts a new season.
 */
#include "passes/battle/BattlePassLogic.h"

#include "data/missions/BattlePassRepository.h"
#include "data/missions/DailyMissionRepository.h"
#include "data/missions/MainMissionRepository.h"
#include "data/store/DatabaseManager.h"
#include "passes/battle/BattlePassConfig.h"
#include "state/clock/ClockEvents.h"
#include "state/clock/CustomTimeManager.h"
#include "state/clock/DatedRecords.h"
#include "state/clock/StoredMoments.h"
#include "state/preferences/BattlePassPreferConfig.h"
#include "state/preferences/RewardPreferences.h"
#include "state/session/Dots.h"
#include "storage/Storage.h"

namespace {
using Config = BattlePassConfig;
using Stored = BattlePassPreferConfig;
// The stored states; every other value is shown as locked. The states are indexed by the level
// itself, from 1, unlike the rows and the plan, which are indexed from 0.
constexpr int ready = 1, claimed = 2;

struct BonusDays {
    PREFERENCE(Main, DateTime, "BattlePassMainBonusDay", DateTime())
    PREFERENCE(Daily, DateTime, "BattlePassDailyBonusDay", DateTime())
};
const bool areDated = DatedRecords::Add(BonusDays::MainKey) && DatedRecords::Add(BonusDays::DailyKey);

int Level() { return std::clamp(Stored::GetBattlePassLevel().at(0), 1, Config::levels); }
Ints States(int track) { return track == Config::Free ? Stored::GetBattlePassItemStateFree() : Stored::GetBattlePassItemStatePremium(); }

void MarkClaimed(int track, int firstLevel, int lastLevel) {
    Ints states = States(track);
    // Changes only levels that are ready, so a call over the whole track leaves the locked ones as
    // they are.
    for (int level = firstLevel; level <= lastLevel; level++)
        if (states.at(level) == ready) states[level] = claimed;
    track == Config::Free ? Stored::SetBattlePassItemStateFree(states) : Stored::SetBattlePassItemStatePremium(states);
}

PassTrack TrackOf(int track, const std::vector<BattlePass>& rows) {
    PassTrack shown{track == Config::Free ? "Free" : "Premium", {}};
    const Ints states = States(track);
    for (int level = 1; level <= Config::levels; level++) {
        const BattlePass& row = rows.at(level - 1);
        const Config::PlayerReward* player = Config::PlayerAt(track, level);
        // Where the level gives a player, the amount is his id and not a quantity. The season's
        // index picks between two: premium level 10 gives 5645 at index 0 and 215 at any other.
        const int amount = player                  ? player->idBySeason[Stored::GetBattlePassIndex() != 0]
                           : track == Config::Free ? row.REWARDFREE
                                                   : row.REWARDPREMIUM;
        const int state = states.at(level);
        shown.cells.push_back({Config::plan[level - 1][track], amount,
                               state == ready     ? PassCell::Ready
                               : state == claimed ? PassCell::Claimed
                                                  : PassCell::Locked});
    }
    return shown;
}
}  // namespace

// More than there are if the clock has gone back since they were counted: so the season ends on its day, whatever dates came between.
static int DaysLeft(DateTime today) {
    const DateTime counted = Stored::GetBattlePassTime();
    const bool wasCounted = counted.Year() > 1;  // a game may have begun before any time was known
    // With 12 days counted on the 5th, the 8th has 9 left, and from the 17th on the result is 0 or
    // less, which ends the season.
    return std::clamp(Stored::GetBattlePassDayCount(), 0, Config::days) - (wasCounted ? (today - counted.Date()).Days() : 0);
}
static DateTime Today() { return CustomTimeManager::GetCurrentTime().Date(); }
static void StoreDaysLeft(int days) {
    Stored::SetBattlePassDayCount(days);
    Stored::SetBattlePassTime(Today());
}
// Presents the stored count and its date as one moment, the season's end, and turns a given end
// back into a count from today.
static const bool isKnown = StoredMoments::Add(
    Stored::BattlePassTimeKey.key,
    [] {
        const DateTime today = Today();
        return std::optional(today.AddDays(DaysLeft(today)));
    },
    [](DateTime end) { StoreDaysLeft((end - Today()).Days()); }, TimeSpan{Config::days * TimeSpan::day});

int BattlePassLogic::LoadDataTimerBattlePass() {
    // Without a synchronised clock the stored count is returned as it is, so a doubtful date can
    // neither end the season nor use up its days.
    if (!CustomTimeManager::IsSynchronised()) return std::clamp(Stored::GetBattlePassDayCount(), 0, Config::days);
    const DateTime today = Today();
    if (DaysLeft(today) <= 0) Stored::ReLoadBattlePass();
    // Moves the count forward at most once a date: 10 days counted on the 4th become 9 on the 5th,
    // and a second call on the 5th changes nothing. The days left are worked out before the count
    // and its date are replaced.
    if (Stored::GetBattlePassTime() < today) StoreDaysLeft(DaysLeft(today));
    return std::min(DaysLeft(today), Config::days);
}

// Were its end noticed only on the screen, all that was earned since would go with the old season.
static const Subscription countsDays = ClockEvents::OnNewDay.Add([] { BattlePassLogic::LoadDataTimerBattlePass(); });

void BattlePassLogic::AddMissionBonuses() {
    if (!CustomTimeManager::IsSynchronised()) return;
    const DateTime today = Today();
    // Read before any experience is added, so both bonuses come from the level that stood at the
    // start, even if the first one raises it.
    const BattlePass row = BattlePassRepository::GetBattlePassByID(Level()).value();
    Transaction transaction;
    // The date is stored in the same transaction as the experience, so a later call on that date
    // adds nothing, and a failure can't keep one without the other.
    if (BonusDays::GetMain() < today && MainMissionRepository::CheckFinishMainMissions()) {
        BonusDays::SetMain(today);
        Stored::AddExpBattlePass(row.MAINMISSIONBONUS);
    }
    // Those that are claimed have given their points.
    const bool hasFinished = DailyMissionRepository::CheckFinishDailyMissions() || RewardPreferences::GetPointDailyMission() > 0;
    if (BonusDays::GetDaily() < today && hasFinished) {
        BonusDays::SetDaily(today);
        Stored::AddExpBattlePass(row.DAILYMISSIONBONUS);
    }
    transaction.Commit();
}

PassStrip BattlePassLogic::Strip() {
    const std::vector<BattlePass> rows = BattlePassRepository::GetAllBattlePasses();
    return {.tracks = {TrackOf(Config::Free, rows), TrackOf(Config::Premium, rows)},
            .firstLevel = 1,
            .level = Level(),
            .lastLevel = Config::levels,
            .exp = Stored::GetBattlePassLevel().at(1),
            .expOfLevel = rows.at(Level() - 1).POINT};
}

Purchase BattlePassLogic::Claim(int track, int level) {
    // The strip's cells count from 0 and the pass's levels from 1.
    const PassCell cell = Strip().At(track, level - 1);
    return Buy({.reward = cell.Gives(), .inStock = [&] { return cell.Waits(); }, .mark = [&] { MarkClaimed(track, level, level); }});
}

Purchase BattlePassLogic::ClaimAllCollect() {
    // Gathered before Buy runs, because once the levels are marked claimed a new strip would show
    // nothing waiting.
    const Reward all = Strip().Waiting();
    return Buy({.reward = all,
                .inStock = [&] { return !all.IsEmpty(); },
                .mark =
                    [] {
                        for (const int track : {Config::Free, Config::Premium}) MarkClaimed(track, 1, Config::levels);
                    }});
}

// The dot shows while any cell waits. Its second function gives the season's end, or nothing while
// the clock isn't synchronised.
static const bool hasBattlePassDot = Dots::Add(
    "StarPassScreen/BattlePassScreen", [] { return !BattlePassLogic::Strip().Waiting().IsEmpty(); },
    [] { return CustomTimeManager::IsSynchronised() ? std::optional(Today().AddDays(DaysLeft(Today()))) : std::nullopt; });
