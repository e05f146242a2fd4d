// Whom a scout finds: up to ten players of the transfer pool, the better the higher the team's spirit is.
#pragma once
#include "data/players/PlayerRows.h"

struct ScoutDrawLogic {
    using Positions = std::vector<std::string_view>;  // none means any

    static float TeamSpirit();
    static int BandOf(float spirit);                                // 0 to 6
    static const std::array<int, 9>& NumberPlayerforOVr(int band);  // for each pair of ratings, from 70 and 71 up
    static std::vector<PlayersUse> GetAllPlayer();

    // Each slot tries one rating of its pair, and stays empty if nobody has it.
    static std::vector<PlayersUse> AllListPlayersScounting(std::vector<PlayersUse> pool, int band, const Positions& positions);
    // Moves one of that rating from the pool to the finds; false if there is none.
    static bool Take(std::vector<PlayersUse>& pool, int ovr, const Positions& positions, std::vector<PlayersUse>& found);
};
