#pragma once
#include "base/Pending.h"

// What a new day means for the exhibition cups.
struct CheckNewDayExhibition {
    static void CheckNewDay() { PENDING(void(), "exhibition cups: a new day"); }
};
