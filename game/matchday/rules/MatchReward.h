// What a match earns: drawn once by its kind, then credited.
#pragma once
#include <array>
#include <string>

#include "matchday/MatchKind.h"

struct Teams;

// What a first win adds.
struct RankBonus {
    int kind = 4;                  // the reward that it raises: a MatchReward::Code, up to the coins
    std::array<int, 3> amounts{};  // B, A, S; whatever rank it reaches, it earns the last
    std::string books = "0-0";     // tactic books, a range
    int bond = 0;

    static RankBonus Of(const Teams& club);
    static RankBonus OfDailyMatch();  // at the manager's level
};

struct MatchReward {
    // In the order of the cells after a match; see RewardKinds::OfMatchCode.
    enum Code { XpGk, XpDf, XpMf, XpFw, Coins, UserExp, WinterExchange, TacticBooks, Bond, Codes };

    std::array<int, Codes> amounts{};   // as they are credited, with every bonus
    std::array<bool, Codes> offered{};  // what this match could earn, also if it didn't
    int passExp = 0;                    // of the older pass
    int typeRank = -1;                  // the reward that a first win has raised; -1 after any other match

    // For the match in the match cache. An opponent, tie or node without a row earns nothing.
    static MatchReward Draw(MatchKind kind, bool win);
    void AddReward() const;  // inside the caller's Transaction

    static int GetNumberRewardCashExhibition(int mode, int round);

    // A club's ranges, "min-max".
    static std::array<std::string, 4> TrainingRanges(const Teams& club);
    static int DrawIn(const std::string& range);
    static bool IsOffered(const std::string& range) { return !range.empty() && range != "0-0"; }
};
