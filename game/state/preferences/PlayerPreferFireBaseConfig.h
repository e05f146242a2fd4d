/*
 * Stores match, win and loss counts for analytics, with separate ones for leagues 1 to 3. The
 * match count has its own setter, which also sends an event.
 */
#pragma once
#include "storage/Preference.h"

// Counters kept for analytics.
struct PlayerPreferFireBaseConfig {
    // StoreNumberMatch only writes; starting a match should go through SetNumberMatch, or it is
    // not reported.
    PREFERENCE_AS(NumberMatch, GetNumberMatch, StoreNumberMatch, int, "NumberMatch", 0)
    static void SetNumberMatch(int idx);  // the first five matches started are reported, later ones not counted
    PREFERENCE(MatchWin, int, "MatchesWin", 0)
    PREFERENCE(MatchLose, int, "MatchesLose", 0)
    PREFERENCE(NumberWinLeague1, int, "NumberWinLeague1", 0)
    PREFERENCE(NumberWinLeague2, int, "NumberWinLeague2", 0)
    PREFERENCE(NumberWinLeague3, int, "NumberWinLeague3", 0)
    PREFERENCE(NumberLoseLeague1, int, "NumberLoseLeague1", 0)
    PREFERENCE(NumberLoseLeague2, int, "NumberLoseLeague2", 0)
    PREFERENCE(NumberLoseLeague3, int, "NumberLoseLeague3", 0)
    PREFERENCE_AS(FirebaseCS, GetFirebaseCS, SetFireBaseCS, int, "CheckFirebaseCS", 5000)
};
