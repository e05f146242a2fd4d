// The daily league as a cloud save carries it. Its table is counted again from the fixtures.
#pragma once
#include "data/competitions/CompetitionRows.h"

using ItemNewLeague = NewLeague;

struct DataNewLeague {
    int ClaimedLeague = 0, KickedLeague = 0, IDInLeague = 0, MatchDayInLeague = 1, EndMatchResultMatch = 0;
    std::string LeagueDay;  // as it is stored
    int numberExponentLeague = 0;
    std::vector<ItemNewLeague> listNewLeague;
    RECORD(DataNewLeague, ClaimedLeague, KickedLeague, IDInLeague, MatchDayInLeague, EndMatchResultMatch, LeagueDay, numberExponentLeague,
           listNewLeague)
};
