#include "passes/StarPassMissionClaimLogic.h"

#include "base/Pending.h"

void StarPassMissionClaimLogic::UpdateContactPlayerMission() { PENDING(void(), "star pass: players signed"); }

void StarPassMissionClaimLogic::UpdateSpendMoneyMission(int) { PENDING(void(), "star pass: coins spent"); }
