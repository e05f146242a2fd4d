// A report to the star pass comes with every coin spent.
#include "passes/StarPassMissionClaimLogic.h"
#include "tests/bench/Bench.h"
#include "tests/fixtures/StartedGame.h"

static const Subject passes("Passes", [] {
    StartWith(0);
    Mean("One report to the star pass", [] { StarPassMissionClaimLogic::UpdateSpendMoneyMission(1); });
});
