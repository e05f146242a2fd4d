// Which features of the hub are open yet, and what is said of those that aren't.
#pragma once
#include <string>

struct HubGates {
    // Today: what goes by the day waits until the clock is synchronised.
    enum Gate : int { None, SquadList, Transfers, Club, OnlineReward, RankingMode, Today, DailyLeague, Events };
    static constexpr int onlineRewardLevel = 6, dailyLeagueLevel = 15, eventsLevel = 25;
    static bool IsOpen(Gate gate);
    static std::string Notice(Gate gate);
    static std::string RankingCondition();  // what is still missing, in a word or two
};
