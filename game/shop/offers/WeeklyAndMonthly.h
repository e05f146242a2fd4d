// The packs that can be had so often a week or a month. The first of each list is free.
#pragma once
#include "base/time/DateTime.h"
#include "state/wallet/Purchase.h"

struct WeeklyAndMonthlyRewardModel {
    const char* NamePack;
    int Price;  // gems
    Reward contents;
    const char* BonusString;
    int limit;
    const char* eventWord;
};

namespace WeeklyAndMonthly {
enum List { Weekly, Monthly };
const std::vector<WeeklyAndMonthlyRewardModel>& Packs(List list);

// The buys that are left of each pack, after a new week or month has filled them up. Until the clock is synchronised nothing is
// filled up, and without a stored record nothing is left.
std::vector<int> Left(List list);
inline bool HasFreePack(List list) { return Left(list).front() > 0; }
Purchase Buy(List list, int index);

int GetWeekOfYear(DateTime date);       // a new number begins each Monday, and on 1 January
DateTime End(List list, DateTime now);  // the last second of the week or month
}  // namespace WeeklyAndMonthly
