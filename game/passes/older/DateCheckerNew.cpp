/*
 * Resets missions when the stored day or week is over, and tells how long the week and the season
 * still last. The week's time is read from the date that CheckNewDay stores.
 */
#include "passes/older/DateCheckerNew.h"

#include "passes/PassCalendar.h"
#include "passes/older/StagedMissions.h"
#include "passes/older/StarPassDataManagerNew.h"
#include "state/preferences/RewardPreferences.h"

COMPONENT(DateCheckerNew, Component, )

void DateCheckerNew::CheckNewDay() {
    const std::string lastDay = RewardPreferences::GetDailyLoginDayStarPassNew();
    const auto turn = PassCalendar::Look(lastDay, RewardPreferences::GetLastWeekStarPassNew());
    if (turn.isNewWeek) StagedMissions::Reset(StagedMissions::Weekly);
    // With no day stored yet, the daily reset is skipped.
    if (turn.isNewDay && !lastDay.empty()) StagedMissions::Reset(StagedMissions::Daily);
    RewardPreferences::SetDailyLoginDayStarPassNew(turn.day);
    RewardPreferences::SetLastWeekStarPassNew(turn.endOfWeek);
}

TimeSpan DateCheckerNew::REMAIN_TIME_WEEK() const {
    return PassCalendar::Until(PassCalendar::Read(RewardPreferences::GetLastWeekStarPassNew()));
}

// END_DAY raises std::bad_optional_access until the manager has set its season.
TimeSpan DateCheckerNew::REMAIN_TIME_SEASON() const { return PassCalendar::Until(StarPassDataManagerNew::Instance->END_DAY()); }
