#pragma once
#include "base/Pending.h"

// What a new day means for the daily league: its matches, its results, and the mail about them.
struct CheckNewDayLeague {
    static void CheckNewDay() { PENDING(void(), "daily league: a new day"); }
    // Counts the table anew from the fixtures that have been played.
    static void UpdateRank();
};
