// The coach's skill in negotiating for each of four groups of players, raised with tomes.
#pragma once
#include "coach/CoachManagerRecords.h"
#include "storage/Preference.h"

struct NegotiateLogic {
    static constexpr int topLevel = 10;
    PREFERENCE_AS(NegotiateLevel, GetNegotiateLevel, SaveNegotiateLevel, CoachManagerNegotiateSaveLoad, "NegotiateLevel", {})

    static int Level(NegotiatePositionEnum position);
    static int Cost(NegotiatePositionEnum position);      // of the next level; throws at the top
    static bool Upgrade(NegotiatePositionEnum position);  // false at the top, or without the tomes
};
