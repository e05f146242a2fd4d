// A report to the star pass comes with every coin spent; its screen has 303 cells.
#include "passes/StarPassMissionClaimLogic.h"
#include "shell/screens/ScreenManager.h"
#include "state/wallet/Reward.h"
#include "tests/bench/Bench.h"
#include "tests/fixtures/StartedGame.h"

static const Subject passes("Passes", [] {
    OpenWindow();
    StartWith(0, Play);
    Mean("One report to the star pass", [] { StarPassMissionClaimLogic::UpdateSpendMoneyMission(1); });
    Reward{.passExp = 12500}.Pay();
    LongestFrame("Opening the star pass at level 100", [] { ScreenManager::Instance->Show("StarPassScreen"); });
    LongestFrame("Opening the battle pass", [] { ScreenManager::Instance->Show("BattlePassScreen"); });
});
