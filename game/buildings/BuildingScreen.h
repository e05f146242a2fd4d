#pragma once
#include "base/Pending.h"

struct BuildingScreen {
    // Called right after the screen was asked for.
    static void OpenTrainingTactic() { PENDING(void(), "buildings: the popup that trains tactics"); }
};
