#pragma once
#include "base/DateTime.h"

// The game's clock.
struct CustomTimeManager {
    static DateTime GetCurrentTime();
};
