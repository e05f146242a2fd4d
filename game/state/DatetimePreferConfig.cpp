#include "state/DatetimePreferConfig.h"

#include "base/Pending.h"
#include "state/CustomTimeManager.h"

DateTime DatetimePreferConfig::GetMissionDay() {
    if (Preferences::GetText("Football_Time_MissionDay").empty()) SetMissionDay(CustomTimeManager::GetCurrentTime());
    return ReadMissionDay();
}

void DatetimePreferConfig::SetTimeforBuilding(DateTime) { PENDING(void(), "timers of the building camps"); }
