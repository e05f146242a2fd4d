#pragma once
#include "base/Pending.h"
#include "data/players/PlayerRows.h"

struct TrainingScreen {
    // From now on the screen trains this one.
    static void LoadData(const Footballer& /*footballer*/) { PENDING(void(), "training of a player"); }
};
