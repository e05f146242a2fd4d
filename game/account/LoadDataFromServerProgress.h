#pragma once
#include "base/Pending.h"

// Writes a cloud save back into the game.
class LoadDataFromServerProgress {
public:
    // The records that PrepareDataToUpdateVersion gathered, into the tables of the new version.
    static void UpdateDataOnUpdateVersion() { return PENDING(void(), "restoring the save records after an update"); }
};
