#pragma once
#include "base/Pending.h"

// The older daily ladder. On a new day in August it also looks whether a month begins.
struct LoadRanking {
    static void GetRankingNewDay() { PENDING(void(), "older ranking ladder: a new day"); }
};
