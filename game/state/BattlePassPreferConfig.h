/*
 * Declares one stored date under its own key, with DateTime() as default.
 */
#pragma once
#include "storage/Preference.h"

struct BattlePassPreferConfig {
    PREFERENCE(BattlePassTime, DateTime, "BattlePassTimeReset", DateTime(), cloud)
};
