#include "coach/CoachManagerInitData.h"

const std::vector<int> CoachManagerInitData::TikiTakaTactic{5, 0, 5, 0, 0, 0, 0, 0, 0, 5};
const std::vector<int> CoachManagerInitData::BuildUpTactic{0, 0, 5, 0, 5, 0, 0, 0, 5, 0};
const std::vector<int> CoachManagerInitData::GegenpressingTactic{0, 5, 0, 0, 0, 0, 5, 0, 0, 5};
const std::vector<int> CoachManagerInitData::AttackingFullBacksTactic{0, 0, 0, 0, 0, 5, 5, 0, 5, 0};
const std::vector<int> CoachManagerInitData::CounterAttackTactic{0, 5, 0, 5, 0, 0, 0, 5, 0, 0};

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

const std::vector<int> CoachManagerInitData::ListCostUpgradeNegotiate{100, 150, 200, 250, 300, 400, 500, 600, 1000};
const std::map<int, std::vector<int>> CoachManagerInitData::NegotiateRangeDictionaryFwDfMf{
    {1, {9, 3, 3, 0}}, {2, {8, 3, 4, 0}}, {3, {7, 4, 3, 1}}, {4, {7, 3, 4, 1}}, {5, {5, 4, 5, 1}},
    {6, {5, 4, 4, 2}}, {7, {3, 5, 5, 2}}, {8, {3, 4, 6, 2}}, {9, {1, 5, 7, 2}}, {10, {0, 5, 7, 3}}};
const std::map<int, std::vector<int>> CoachManagerInitData::NegotiateRangeDictionaryGk{
    {1, {4, 1, 0, 0}}, {2, {3, 1, 1, 0}}, {3, {2, 2, 1, 0}}, {4, {2, 1, 2, 0}}, {5, {1, 2, 2, 0}},
    {6, {1, 2, 2, 0}}, {7, {2, 1, 1, 1}}, {8, {1, 2, 1, 1}}, {9, {1, 1, 2, 1}}, {10, {0, 1, 3, 1}}};

ManagerStyleModelSaveLoad CoachManagerInitData::GetDefaultData() {
    const std::vector<int> nodes(10);
    return {1, std::vector<int>(5), {1, nodes}, {2, nodes}, {3, nodes}, {4, nodes}, {5, nodes}};
}
