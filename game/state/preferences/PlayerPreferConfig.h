#pragma once
#include "state/preferences/CompetitionPreferences.h"
#include "state/preferences/MarketPreferences.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/preferences/RewardPreferences.h"

// The user's saved progress. Its keys are grouped by what they belong to: name and include the group, so that
// a new key recompiles only those who read its group.
struct PlayerPreferConfig : ProfilePreferences, CompetitionPreferences, MarketPreferences, RewardPreferences {};
