// The two clubs of the match, as every page names them. The user's is always the home side.
#pragma once
#include <string>

struct MatchSide {
    int id = 0;  // of the crest
    std::string name, league;
    int formation = 0;
};

// What has no row stays empty.
struct MatchSides {
    static MatchSide User();
    static MatchSide Opponent();
    static bool IsRanking();  // the opponent is another user's saved line-up
};
