/*
 * Writes each figure under a key of its own, so row 2, column 5 goes to "NumberArray2_5", and
 * flushes once after the last.
 */
#include "leagues/daily/older/LeaguePreferConfig.h"

#include "storage/Preferences.h"

void LeaguePreferConfig::SaveResultArrays(const Grid& grid) {
    for (std::size_t i = 0; i < grid.size(); i++)
        for (std::size_t j = 0; j < grid[i].size(); j++)
            Preferences::SetInt("NumberArray" + std::to_string(i) + "_" + std::to_string(j), grid[i][j]);
    Preferences::Flush();
}
