// The leagues whose clubs a player can manage.
#pragma once
#include <optional>
#include <string>
#include <vector>

#include "data/competitions/LeagueRepository.h"

struct PriorityLeague {
    // In the order in which they are offered. One that the database lacks is left out.
    static std::vector<League> InitLeagueByPriority();
    static std::optional<int> FlagOf(const std::string& country);
};
