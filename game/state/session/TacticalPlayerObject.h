#pragma once
#include "storage/Record.h"

// The tactical values of the line-up, as they are stored.
struct TacticalPlayerObject {
    std::vector<int> ListTactical;
    RECORD(TacticalPlayerObject, ListTactical)
};
