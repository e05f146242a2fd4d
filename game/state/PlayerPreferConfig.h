#pragma once
#include "state/CompetitionPreferences.h"

// The user's saved progress. Its keys are grouped by what they belong to.
struct PlayerPreferConfig : CompetitionPreferences {};
