#pragma once
#include "storage/Preference.h"

// The keys of the later features.
struct PlayerPreferConfigNew {
    // Chemistry: levels by club, nation and league, and the ids in the user's slots. Entry 0 is the legends' level.
    PREFERENCE(ClubChemistry, Ints, "ClubChemistry", Zeros(231), cloud, emptyIsAbsent, padded)
    PREFERENCE(NationalChemistry, Ints, "NationalChemistry", Zeros(208), cloud, emptyIsAbsent, padded)
    PREFERENCE(LeagueChemistry, Ints, "LeagueChemistry", Zeros(12), cloud, emptyIsAbsent, padded)
    PREFERENCE(ClubChemistryUse, Ints, "ClubChemistryUse", Zeros(5), cloud, emptyIsAbsent, padded)
    PREFERENCE(NationalChemistryUse, Ints, "NationalChemistryUse", Zeros(4), cloud, emptyIsAbsent, padded)
    PREFERENCE(LeagueChemistryUse, Ints, "LeagueChemistryUse", Zeros(3), cloud, emptyIsAbsent, padded)
};
