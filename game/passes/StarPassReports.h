// The progress that was reported since the missions' file was written. It waits in a preference, because a file costs a wait for the disk
// and reports come at every coin spent; like the file it is stored, or undone, with what was reported.
#pragma once
#include "passes/StarPassMissionEnum.h"

struct StarPassMission;

namespace StarPassReports {
void Add(std::initializer_list<StarPassMissionEnum> weekly, std::initializer_list<StarPassMissionSeasonEnum> season, int increment);
void ApplyTo(StarPassMission& missions);
bool IsEmpty();
void Clear();
}  // namespace StarPassReports
