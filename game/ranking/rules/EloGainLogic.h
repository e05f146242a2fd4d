// What a match is worth.
#pragma once
#include "ranking/api/RankingRecords.h"

struct EloGainLogic {
    // The records of the challenger and of his opponent: 3 for a win, -1 for a loss, nothing for a draw.
    static std::pair<DataResultMatch, DataResultMatch> ResultsOf(const std::string& homeId, const std::string& awayId, int homeScore,
                                                                 int awayScore);
    // A change that depends on place and arena; matches aren't booked by it. `result` is 1 for a win and -1 for a loss; anything else
    // gives 1. A place that the arena's table doesn't hold counts as the nearest that it does.
    static int GetEloChange(int ranking, int rank, int result);
};
