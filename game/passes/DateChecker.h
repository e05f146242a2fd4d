#pragma once
#include "base/time/DateTime.h"
#include "scene/Component.h"

// The star pass's days and weeks.
class DateChecker : public Component {
public:
    // Renews the weekly missions in a new week, then counts a new day as a login. Does nothing before the season is known.
    void CheckNewDay();
    TimeSpan REMAIN_TIME_WEEK() const;
    TimeSpan REMAIN_TIME_SEASON() const;
    REFLECTED
};
