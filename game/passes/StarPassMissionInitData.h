// The star pass's missions as a week and a season begin.
#pragma once
#include "passes/StarPassRecords.h"

struct StarPassMissionInitData {
    static std::vector<MissionStarPassData> InitWeeklyDataMissionFirstTime();
    static std::vector<MissionStarPassData> InitSeasonalDataMissionFirstTime();
};
