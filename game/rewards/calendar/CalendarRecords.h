// The login calendar: what its days give, and what was claimed.
#pragma once
#include "state/wallet/ListedReward.h"
#include "storage/Record.h"

using TypeRewardDailyEnum = ListedReward;  // from Cash to Gold

struct DailyRewardDayData {
    int Reward = 0;        // a TypeRewardDailyEnum
    std::string Quantity;  // "500", or for the random kinds "100-300"
    RECORD(DailyRewardDayData, Reward, Quantity)
};

// Shipped with one entry for each day of a leap year.
struct DailyRewardData {
    std::vector<DailyRewardDayData> ListDailyRewardData;
    RECORD(DailyRewardData, ListDailyRewardData)
};

// It lasts one month. In both lists 1 is claimed.
struct HistoryRewardDaily {
    std::vector<int> ListDailyClaimState;  // for each day of this month and the next
    std::vector<int> ListPointClaimState;  // for each milestone
    int startMonth = 10;
    int startPointDay = 0;  // the index of the first day that counts as a login point
    int startYear = 0;      // 0: it doesn't say
    RECORD(HistoryRewardDaily, ListDailyClaimState, ListPointClaimState, startMonth, startPointDay, startYear)
};
