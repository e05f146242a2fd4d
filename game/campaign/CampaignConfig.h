// The campaign's figures. The chances and the advice that are shown before a match decide nothing.
#pragma once
#include <array>
#include <string>
#include <vector>

struct WinEstimate {
    int win = 0, draw = 0, loss = 0;  // the user's, in percent; together 100
};

struct CampaignConfig {
    // The league that follows each chapter of the first three campaigns.
    static constexpr std::array leaguesAfterChapters{3, 8, 12, 14, 19, 23, 25, 30, 34};

    // What each campaign pays when its last club is beaten: coins, silver and gold contracts.
    static constexpr std::array<std::array<int, 3>, 5> typeRewards{
        {{30000, 5, 2}, {40000, 5, 5}, {50000, 10, 5}, {60000, 10, 7}, {70000, 10, 10}}};

    // How matches end, as they were counted, by the user's mean lead in strength. A greater lead than this decides no more.
    static constexpr int decisiveLead = 300;
    static WinEstimate GetListWinRate(int CStrengthDiff);

    // The coach's remarks, as keys. What is read in their place must be true before a ball was kicked.
    static const std::array<const char*, 20> listCommentWinRateHight, listCommentWinRateLow;
    static std::string DrawComment(int winPercent);  // four different remarks, one on each line

    struct Recommendation {
        std::vector<std::string> tactics, formations;  // the tactics are keys of the language table
    };
    static const Recommendation& RecommendedIn(int weather);  // by GroundConditions::Kind
};
