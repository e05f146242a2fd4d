#pragma once
#include "state/CompetitionPreferences.h"
#include "state/MarketPreferences.h"
#include "state/ProfilePreferences.h"
#include "state/RewardPreferences.h"

// The user's saved progress. Its keys are grouped by what they belong to.
struct PlayerPreferConfig : ProfilePreferences, CompetitionPreferences, MarketPreferences, RewardPreferences {};
