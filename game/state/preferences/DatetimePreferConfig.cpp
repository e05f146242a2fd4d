/*
 * Gives the mission day a value on its first read, and moves the five camp timers together.
 */
#include "state/preferences/DatetimePreferConfig.h"

#include "state/clock/CustomTimeManager.h"
#include "state/preferences/PlayerPreferBuildingConfig.h"

DateTime DatetimePreferConfig::GetMissionDay() {
    // Year 1 is the default DateTime(), so it serves as the mark for "no day yet". Later calls
    // find the stored day and leave it alone.
    if (ReadMissionDay().Year() == 1) SetMissionDay(CustomTimeManager::GetCurrentTime());  // never stored, or unreadable
    return ReadMissionDay();
}

void DatetimePreferConfig::SetTimeforBuilding(DateTime time) {
    PlayerPreferBuildingConfig::SetTimeEntertainment(time);
    PlayerPreferBuildingConfig::SetTimeDefender(time);
    PlayerPreferBuildingConfig::SetTimeGoalKeeper(time);
    PlayerPreferBuildingConfig::SetTimeMidder(time);
    PlayerPreferBuildingConfig::SetTimeFoward(time);
}
