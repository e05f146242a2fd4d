// The statistics of a match. They aren't counted from what is seen: each step adds passes and derives the rest from them.
#pragma once

class RandomStream;

struct SideFigures {
    int possession = 0;  // per cent; the only figure that can fall
    int shots = 0, shotsOnTarget = 0, cornerKicks = 0, passes = 0, successfulPasses = 0, interceptions = 0, tackles = 0, saves = 0;
    int fouls = 0, offsides = 0;        // only those seen in the clips; the result draws the others
    int yellowCards = 0, redCards = 0;  // nobody is ever booked
};

struct MatchFigures {
    SideFigures home, away;  // the user's side is at home

    // Of the match being played, or the last one.
    static MatchFigures& Current();
    // The greater side draws from the better ranges.
    void Step(bool homeIsGreater, RandomStream& chance);
};
