#pragma once
#include "base/Pending.h"

struct LeagueScreen {
    // Tells the screen, if it is there, that a match of the league has begun.
    static void SetIsKickOffAfterEndMatch() { PENDING(void(), "daily league: its screen after a kick-off"); }
};
