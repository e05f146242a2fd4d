// The coach's tables.
#pragma once
#include "coach/CoachManagerRecords.h"

struct CoachManagerInitData {
    // What each style gives to the ten nodes before any of them is raised.
    static const std::vector<int> TikiTakaTactic, BuildUpTactic, GegenpressingTactic, AttackingFullBacksTactic, CounterAttackTactic;
    static constexpr int bonusOfLevel = 5;
    static const std::array<std::array<int, 10>, 10> dictionaryCost;  // tactic books, by the style's level and the node

    static const std::vector<int> ListCostUpgradeNegotiate;  // tomes, from level 1 to 2 first

    static ManagerStyleModelSaveLoad GetDefaultData();
};
