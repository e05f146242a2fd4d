/*
 * Keeps the mission day and passes one moment on to the building timers.
 */
#include "state/DatetimePreferConfig.h"

#include "buildings/PlayerPreferBuildingConfig.h"
#include "state/CustomTimeManager.h"

DateTime DatetimePreferConfig::GetMissionDay() {
    // The first read stores the present time, so later reads return that same moment until it is
    // set again.
    if (Preferences::GetText("Football_Time_MissionDay").empty()) SetMissionDay(CustomTimeManager::GetCurrentTime());
    return ReadMissionDay();
}

// All five timers get the identical value, so they start level with each other.
void DatetimePreferConfig::SetTimeforBuilding(DateTime time) {
    PlayerPreferBuildingConfig::SetTimeEntertainment(time);
    PlayerPreferBuildingConfig::SetTimeDefender(time);
    PlayerPreferBuildingConfig::SetTimeGoalKeeper(time);
    PlayerPreferBuildingConfig::SetTimeMidder(time);
    PlayerPreferBuildingConfig::SetTimeFoward(time);
}
