#pragma once
#include <array>

struct ChemistryConfig {
    // Strength added by a slot, by chemistry level and by how many starters belong to it (three tiers).
    using Buffs = std::array<std::array<int, 3>, 11>;
    static const Buffs ClubBuff, NationalBuff, LeagueBuff, ClubLegendBuff, LeagueLegendBuff;
    // The bond for raising a level to the next one. A legend league costs what a league costs.
    using Costs = std::array<int, 10>;
    static const Costs ClubResourcesUpgrade, ClubLegendResourcesUpgrade, NationalResourcesUpgrade, LeagueResourcesUpgrade;
    // Of each nation: 0 none, 1 Asia, 2 Europe, 3 Africa, 4 the Americas, 5 Oceania.
    static const std::array<int, 208> listContinent;
};
