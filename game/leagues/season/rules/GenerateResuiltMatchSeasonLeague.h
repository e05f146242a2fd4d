#pragma once
#include <array>
#include <vector>

#include "match/rules/MatchFigures.h"
#include "match/rules/Situations.h"

struct ScoreInformationOnCalculate {
    int Minutes = 0;
    int Id = 0;  // the scorer's place in the eleven: 8 to 10 are the three forwards, 3 a man at the back
};

struct ResultSeasonLeagueOnCalculate {
    std::vector<ScoreInformationOnCalculate> ListHomeScore, ListAwayScore;
    MatchFigures StatisticMatchSeasonLeague;
    int MinutesMatch = 0, SecondsMatch = 0;
};

// A match of the season league is decided by two strengths alone: situations follow each other until 90 minutes have passed, and the gap
// sets the chance of a goal in each.
struct GenerateResuiltMatchSeasonLeague {
    static ResultSeasonLeagueOnCalculate CalculateAllSituationsMatchSeasonLeague(int homeCs, int awayCs);

    static constexpr int favouriteScores = 0, underdogScores = 3;
    static int GetSituation(int diff);                                                            // 0 to 5
    static const std::array<int, 6>& GetListCs(int diff) { return Situations::GetListCs(diff); }  // as in a live match
};
