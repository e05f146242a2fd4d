// The buildings of the club: their words, and what each level costs.
#pragma once
#include <array>

#include "data/tables/TypeBuilding.h"

struct BuildingConfig {
    static constexpr int count = TypeBuilding::count, topLevel = 30;

    // Keys of the language table, by building. BuildingInfo is the caption of the figure that a building gives.
    static const std::array<const char*, count> BuildingNames, BuildingDescribe, BuildingInfo;

    // Of the upgrade that leaves this level; at the top those of the last one.
    static int listCost(int id, int level);       // coins
    static int listCostSpeed(int id, int level);  // gems that finish it at once
    static int listTime(int id, int level);       // minutes
};
