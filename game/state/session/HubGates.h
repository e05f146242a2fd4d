// Which features of the hub are open yet, and what is said of those that aren't.
#pragma once
#include <array>
#include <string>

struct HubGates {
    enum Gate : int { None, SquadList, Transfers, Club, OnlineReward, RankingMode, Today, DailyLeague, Events };
    // The manager's level that opens each; 0 for what goes by something else.
    static constexpr std::array levels{0, 2, 3, 5, 6, 20, 0, 15, 25};
    static_assert(levels.size() == Events + 1);
    static constexpr bool Opens(Gate gate, int from, int to) { return from < levels[gate] && to >= levels[gate]; }  // by that rise
    static bool IsOpen(Gate gate);
    // What is open then waits for the date.
    static constexpr bool GoesByDay(Gate gate) { return gate == Today || gate == Events; }
    static std::string Notice(Gate gate);
    static bool NeedsOnlySignIn(Gate gate);
    static std::string RankingCondition();  // what is still missing, in a word or two
};
