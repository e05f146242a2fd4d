#pragma once
#include "base/time/DateTime.h"
#include "scene/Component.h"

// The days and weeks of the second star pass.
class DateCheckerNew : public Component {
public:
    void CheckNewDay();  // a new day resets the daily missions of both tabs, a new week the weekly ones
    TimeSpan REMAIN_TIME_WEEK() const;
    TimeSpan REMAIN_TIME_SEASON() const;
    REFLECTED
};
