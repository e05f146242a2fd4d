// The battle pass: 30 levels that matches fill, each with a free and a premium reward, in seasons of 30 days.
#pragma once
#include "passes/PassStrip.h"
#include "state/wallet/Purchase.h"

struct BattlePassLogic {
    // The days that are left. A season that has none starts over.
    static int LoadDataTimerBattlePass();
    // The experience for finished main and daily missions, each once in a day of the game's clock.
    static void AddMissionBonuses();

    static PassStrip Strip();
    // Each is all or nothing, and sold out where nothing waits.
    static Purchase Claim(int track, int level);
    static Purchase ClaimAllCollect();
};
