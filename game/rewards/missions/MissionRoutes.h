// Where a mission's "Go" leads.
#pragma once
#include "rewards/missions/MissionLogic.h"

namespace MissionRoutes {
// Leaves the missions for the screen where this type of mission is advanced, or says what is still missing for it.
void GoTo(MissionKind kind, int type);
}  // namespace MissionRoutes
