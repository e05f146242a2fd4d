#pragma once
#include "base/time/DateTime.h"

struct PrepareDataImpl {
    // Lays deck 1 out in the home cache.
    void PrepareData();
    // Stamps the dates that a new game needs with the game clock.
    void PrepareDateTime();
    // Milliseconds until two days after the end of today. On a month's last day the day ends a second early.
    static int GetTimeRemainingEx(DateTime now);
};
