/*
 * Applies a change of day or week to the star pass's missions and tells how long week and season
 * still last. PassCalendar::Look compares the clock with the two stored texts, and what it returns
 * is stored again in the same transaction as the mission changes.
 */
#include "passes/DateChecker.h"

#include "passes/PassCalendar.h"
#include "passes/StarPassDataManager.h"
#include "passes/StarPassMissionClaimLogic.h"
#include "state/preferences/RewardPreferences.h"
#include "storage/Storage.h"

COMPONENT(DateChecker, Component, )

void DateChecker::CheckNewDay() {
    if (!StarPassDataManager::IsRunning()) return;
    const auto turn = PassCalendar::Look(RewardPreferences::GetDailyLoginDayStarPass(), RewardPreferences::GetLastWeekStarPass());
    Transaction transaction;
    // The week comes first: the login has to count for the new missions, not for those that are
    // being replaced.
    if (turn.isNewWeek) StarPassDataManager::ReInitMissionData();
    if (turn.isNewDay) StarPassMissionClaimLogic::UpdateLoginMission();
    RewardPreferences::SetDailyLoginDayStarPass(turn.day);
    RewardPreferences::SetLastWeekStarPass(turn.endOfWeek);
    transaction.Commit();
}

// The season's end takes the week's missions with it.
TimeSpan DateChecker::REMAIN_TIME_WEEK() const {
    return std::min(PassCalendar::Until(PassCalendar::Read(RewardPreferences::GetLastWeekStarPass())), REMAIN_TIME_SEASON());
}
TimeSpan DateChecker::REMAIN_TIME_SEASON() const { return PassCalendar::Until(StarPassDataManager::Instance->END_DAY()); }
