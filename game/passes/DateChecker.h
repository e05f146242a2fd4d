#pragma once
#include "base/Pending.h"
#include "scene/Component.h"

// The star pass's days and weeks.
class DateChecker : public Component {
public:
    void CheckNewDay() { PENDING(void(), "star pass: a new day"); }
    REFLECTED
};
