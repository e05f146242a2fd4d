// The login calendar. Its window is this month and the next; a day's reward can be had on that day only.
// Whatever asks it first follows the game's clock, so a game that stays open over midnight loses no day.
#pragma once
#include "base/time/DateTime.h"
#include "rewards/calendar/CalendarRecords.h"
#include "scene/Component.h"
#include "state/wallet/Reward.h"

class DailyRewardDataManager : public Component {
public:
    static constexpr bool LivesOn = true;
    static inline Ref<DailyRewardDataManager> Instance;

    struct Milestone {
        int points;
        RewardKind kind;
        int quantity;
    };
    static constexpr std::array<Milestone, 5> milestones{{{2, RewardKind::Standard, 1},
                                                          {3, RewardKind::Standard, 1},
                                                          {5, RewardKind::Silver, 1},
                                                          {8, RewardKind::Silver, 2},
                                                          {15, RewardKind::Gold, 1}}};
    static int GetTotalDaysOfTwoConsecutiveMonths(int year, int startMonth);

    // Reads the day and the save anew: also after the save was replaced. Does nothing before the clock is synchronised.
    void InitDataAfterLoadTime();
    bool FollowClock();       // false while the day isn't known; nothing below may be read then
    bool StateRewardToday();  // today's reward was claimed, or there is none to be had
    bool HasMilestone();

    // Both return what was paid; none if there was nothing to claim.
    std::optional<Reward> ClaimToday();
    std::optional<Reward> ClaimMilestone(int milestone);

    DateTime START_DAY() const { return _startDay; }       // the first of the month
    int CURRENT_DAY() const { return _currentDay; }        // from 1
    const DailyRewardDayData& CURRENT_DAY_REWARD() const;  // today's, and once that is claimed tomorrow's
    std::vector<DailyRewardDayData> GetFirstMonthListRewards() const;
    std::vector<DailyRewardDayData> GetSecondMonthListRewards() const;
    int LoginPoints() const;

    const HistoryRewardDaily& HISTORY_REWARD_DAILY() const { return _historyRewardDaily; }
    // Stores another history, as that of a cloud save; InitDataAfterLoadTime takes it up.
    static void SaveDataAfterClaim(const HistoryRewardDaily& history);

protected:
    void OnCreate() override;

private:
    bool IsTodayClaimed() const { return _historyRewardDaily.ListDailyClaimState.at(_currentDay - 1) == 1; }

    std::vector<DailyRewardDayData> window;
    HistoryRewardDaily _historyRewardDaily;
    DateTime _startDay;
    int _currentDay = 0;
    REFLECTED
};
