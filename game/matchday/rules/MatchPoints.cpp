/*
 * Completes the counted figures of a match to a record, then weighs one side's record into ten
 * terms whose sum gives the rank. MatchRecord::Of comes first, as it draws the free kicks and
 * crosses that MatchPoints::Of weighs.
 */
#include "matchday/rules/MatchPoints.h"

#include <numeric>

MatchRecord MatchRecord::Of(const MatchFigures& counted, RandomStream& random) {
    Side home{counted.home}, away{counted.away};
    // The larger of the two stands: 1 counted and 3 drawn give 3, while 5 counted stay 5.
    home.offsides = std::max(home.offsides, random.Between(0, 4));
    away.offsides = std::max(away.offsides, random.Between(0, 4));
    home.fouls = std::max(home.fouls, random.Between(2, 5));
    away.fouls = std::max(away.fouls, random.Between(0, 3));
    // Follows the fouls set above, so it must come after them. 5 fouls at 0.7 make 3.5, cut to 3.
    home.freeKicks = static_cast<int>(static_cast<float>(home.fouls) * random.Between(0.6f, 0.9f));
    away.freeKicks = static_cast<int>(static_cast<float>(away.fouls) * random.Between(0.7f, 0.9f));
    home.crosses = random.Between(0, 1);
    away.crosses = random.Between(0, 6);
    return {home, away};
}

MatchPoints MatchPoints::Of(const MatchRecord::Side& side, int goals, bool win) {
    // The order is that of the terms in the header. A win with 2 goals and 10 shots brings 1000 +
    // 600 + 500 = 2100 from these three, enough for B.
    return {{win ? 1000 : 0, goals * 300, side.shots * 50, side.cornerKicks * 100, side.freeKicks * 50, side.successfulPasses * 5,
             side.crosses * 5, side.interceptions * 5, side.tackles * 10, side.saves * 10}};
}

int MatchPoints::CalculatorMatchTier() const { return std::accumulate(terms.begin(), terms.end(), 0); }

std::string MatchPoints::RankOf(int points) { return points >= 6000 ? "S" : points >= 3000 ? "A" : points >= 800 ? "B" : ""; }

int MatchPoints::OrderOf(const std::string& rank) { return rank == "S" ? 3 : rank == "A" ? 2 : rank == "B" ? 1 : 0; }
