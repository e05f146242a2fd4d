#pragma once
#include <array>

// A grid of figures for the ten clubs, kept in the preferences. No rule reads it.
struct LeaguePreferConfig {
    using Grid = std::array<std::array<int, 7>, 10>;
    static void SaveResultArrays(const Grid& grid);

    Grid numberResult{};
};
