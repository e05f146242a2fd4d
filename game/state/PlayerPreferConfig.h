#pragma once
#include "storage/Preference.h"

// The user's progress: one line for each key.
struct PlayerPreferConfig {
    PREFERENCE(LevelAllTactical, Ints, "LevelAllTactical", Zeros(6), cloud, padded)
};
