// The running season of the star pass: three tracks of rewards, and the experience and missions that open them.
#pragma once
#include "passes/DateChecker.h"
#include "passes/PassStrip.h"
#include "passes/StarPassRecords.h"
#include "passes/StarPassRewards.h"
#include "state/wallet/Purchase.h"

class StarPassDataManager : public Component {
public:
    static constexpr bool LivesOn = true;
    static inline Ref<StarPassDataManager> Instance;
    Ref<DateChecker> dateChecker;
    enum Track { Regular, Value, Premium };

    // Brings season, week and day up to the clock: each day, and after the save was replaced. Does nothing before it is synchronised.
    void FollowClock();
    void InitDataOnStart();  // the season alone
    static bool IsRunning() { return Instance && Instance->season; }
    DateTime END_DAY() const;

    // The two records. A cloud save reads them, or saves its own and then calls FollowClock.
    static HistoryClaimStarPassSeason HISTORY_CLAIM_STAR_PASS_SEASON();
    static StarPassMission STAR_PASS_MISSION();  // with all that was reported, in the order shown
    static void SaveHistory(const HistoryClaimStarPassSeason& history);
    static void SaveMission(const StarPassMission& missions);

    static void InitMissionData(bool isReload);
    static void ReInitMissionData();  // a new week
    static void AddPointToPlayer(int point);

    PassStrip Strip() const;  // without tracks while no season runs
    Reward CalculateDataSummary() const { return Strip().Waiting(); }

    // Each is all or nothing, and sold out where nothing waits.
    Purchase ClaimLevel(int level, int track) const;
    Purchase ClaimAll() const;
    static Purchase BuyLevels(int levels);

protected:
    void OnCreate() override;
    void OnPause(bool paused) override;
    void OnQuit() override { OnPause(true); }

private:
    std::optional<DateTime> season;  // its first day
    std::array<RewardStarPassTypePack, 3> tracks;
    REFLECTED
};
