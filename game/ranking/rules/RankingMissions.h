// What the ranking mode reports to the missions of the second star pass.
#pragma once
#include "ranking/api/RankingRecords.h"

namespace RankingMissions {
void ReportMatch();
void ReportPlace(const DataUser& own);  // the first place of the three highest arenas counts, once
}  // namespace RankingMissions
