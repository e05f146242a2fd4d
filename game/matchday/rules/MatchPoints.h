// The record of a finished match, and the points and rank that it earns.
#pragma once
#include <array>
#include <string>

struct MatchRecord {
    struct Side {
        // Counted while the match was played.
        int possession = 0, shots = 0, shotsOnTarget = 0, cornerKicks = 0, passes = 0, successfulPasses = 0;
        int interceptions = 0, tackles = 0, saves = 0, yellowCards = 0, redCards = 0;
        // Drawn at full time.
        int offsides = 0, fouls = 0, freeKicks = 0, crosses = 0;
    };
    Side home, away;

    void DrawUncounted();
};

struct MatchPoints {
    // The win, goals, shots, corner kicks, free kicks, successful passes, crosses, interceptions, tackles, saves.
    std::array<int, 10> terms{};
    int Total() const;

    static MatchPoints Of(const MatchRecord::Side& side, int goals, bool win);
    static std::string RankOf(int points);        // "S", "A", "B", or empty
    static int OrderOf(const std::string& rank);  // 3, 2, 1, or 0
};
