/*
 * Holds the starting values, prices and first record of the coach. The tactic lists and the
 * columns of the cost table go by the same ten nodes, so changing the order of one means changing
 * them all, and the stored levels with them.
 */
#include "coach/CoachManagerInitData.h"

// Each style starts with 5 in three nodes, never on both sides of one strategy. Here these are
// nodes 0, 2 and 9, of strategies 0, 1 and 4.
const std::vector<int> CoachManagerInitData::TikiTakaTactic{5, 0, 5, 0, 0, 0, 0, 0, 0, 5};
const std::vector<int> CoachManagerInitData::BuildUpTactic{0, 0, 5, 0, 5, 0, 0, 0, 5, 0};
const std::vector<int> CoachManagerInitData::GegenpressingTactic{0, 5, 0, 0, 0, 0, 5, 0, 0, 5};
const std::vector<int> CoachManagerInitData::AttackingFullBacksTactic{0, 0, 0, 0, 0, 5, 5, 0, 5, 0};
const std::vector<int> CoachManagerInitData::CounterAttackTactic{0, 5, 0, 5, 0, 0, 0, 5, 0, 0};

// Rows are the style's level from 0, columns the node: at level 2, node 4 costs 40.
const std::array<std::array<int, 10>, 10> CoachManagerInitData::dictionaryCost{{{10, 10, 10, 10, 15, 15, 15, 20, 20, 30},
                                                                                {15, 15, 15, 15, 30, 30, 30, 45, 45, 60},
                                                                                {20, 20, 20, 20, 40, 40, 40, 60, 60, 80},
                                                                                {25, 25, 25, 25, 55, 55, 55, 80, 80, 110},
                                                                                {35, 35, 35, 35, 70, 70, 70, 105, 105, 140},
                                                                                {40, 40, 40, 40, 85, 85, 85, 125, 125, 170},
                                                                                {50, 50, 50, 50, 100, 100, 100, 150, 150, 200},
                                                                                {55, 55, 55, 55, 115, 115, 115, 175, 175, 230},
                                                                                {65, 65, 65, 65, 130, 130, 130, 195, 195, 260},
                                                                                {75, 75, 75, 75, 150, 150, 150, 225, 225, 300}}};

// The index is the present level less one: 100 leads from level 1 to 2, and the ninth price, 1000,
// from 9 to 10.
const std::vector<int> CoachManagerInitData::ListCostUpgradeNegotiate{100, 150, 200, 250, 300, 400, 500, 600, 1000};

// The values are matched to the record's fields by position, so the order must follow their
// declaration.
ManagerStyleModelSaveLoad CoachManagerInitData::GetDefaultData() {
    const std::vector<int> nodes(10);
    return {1, std::vector<int>(5), {1, nodes}, {2, nodes}, {3, nodes}, {4, nodes}, {5, nodes}};
}
