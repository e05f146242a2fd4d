#pragma once

// Goals of the two sides of a match.
struct ScoreMatch {
    int homeScore = 0, awayScore = 0;
};
