// The record of a finished match, and the points and rank that it earns.
#pragma once
#include <array>
#include <string>

#include "base/Random.h"
#include "match/rules/MatchFigures.h"

struct MatchRecord {
    struct Side : SideFigures {
        int freeKicks = 0, crosses = 0;
    };
    Side home, away;

    // With the figures drawn that a match doesn't count, but never less than was seen.
    static MatchRecord Of(const MatchFigures& counted, RandomStream& random = Random("match record"));
};

struct MatchPoints {
    // The win, goals, shots, corner kicks, free kicks, successful passes, crosses, interceptions, tackles, saves.
    std::array<int, 10> terms{};
    int CalculatorMatchTier() const;

    static MatchPoints Of(const MatchRecord::Side& side, int goals, bool win);
    static std::string RankOf(int points);        // "S", "A", "B", or empty
    static int OrderOf(const std::string& rank);  // 3, 2, 1, or 0
};
