// The missions of the second star pass: rows of a table, each with one count and several stages.
#pragma once
#include <vector>

#include "passes/shown/PassMission.h"

struct MissionStarPass;

namespace StagedMissions {
enum Period { Daily, Weekly, Monthly };

// The first stage that waits, else the first that is open, else the last.
PassMission CurrentStage(const MissionStarPass& mission);
// Of a tab (1 standard, 2 premium): ready, open, finished, and in each group the farthest first.
std::vector<PassMission> GetListStarPassDataSorted(int typeStarPass, int period);
// Empty if it is advanced nowhere. Raises std::out_of_range for a kind that the period doesn't have.
std::string GetEnumScreen(int typeStarPass, int typeTime, int typeMission);
void Reset(Period period);  // in both tabs
}  // namespace StagedMissions
