#pragma once
#include <array>

// The reward of one final rank of the daily league.
struct RewardLeagueItem {
    int rank = 0, expTrain = 0, standardticket = 0, silverticket = 0, goldticket = 0, numberPlayer = 0;
};

// The fixed tables of the daily league.
struct LeagueLogicConfig {
    // Nine pots of club ids for each tier; pot k gives the club of slot k.
    static const std::array<std::array<int, 2>, 9> ListIDLeague1, ListIDLeague2, ListIDLeague3, ListIDLeague4;
    static const std::array<std::array<int, 4>, 9> ListIDLeague5;
    // Who plays where the user would meet the club that he leads himself: the next of its pot. The first league has no pots, and borrows
    // from the second.
    static int StandInFor(int club);
    // Row i is the reward of rank i + 1.
    static const std::array<RewardLeagueItem, 10> rewardList, rewardList1, rewardList2, rewardList3, rewardList4, rewardList5;
    // Which slots (0 is the user) meet in each of the 90 fixtures, for tiers 1 and 2, 3 and 4, 5 and 6.
    static const std::array<int, 90> listNumberHOMELeague12, listNumberAWAYLeague12, listNumberHOMELeague34, listNumberAWAYLeague34,
        listNumberHOMELeague5, listNumberAWAYLeague5;
};
