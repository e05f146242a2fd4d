#pragma once
#include "base/Pending.h"

// Gathers the user's progress for the cloud save.
class PrepareAndPushDataToServer {
public:
    // Into the save records in memory, before the tables are replaced by a new version's. Sends nothing.
    static void PrepareDataToUpdateVersion() { return PENDING(void(), "save records of the progress before an update"); }
};
