#pragma once
#include "storage/Preference.h"

// The first two levels' rewards wait from the start.
inline Ints FirstTwoReady() {
    Ints states = Zeros(31);
    states[0] = states[1] = 1;
    return states;
}

// The older pass: 30 levels, each with a reward on a free and a premium track.
struct BattlePassPreferConfig {
    // The level and the experience gathered inside it.
    PREFERENCE_AS(BattlePassLevel, GetBattlePassLevel, StoreBattlePassLevel, Ints, "BattlePassLevel", IntsOf(1, 0), emptyIsAbsent, padded)
    static void SetBattlePassLevel(const Ints& level, bool upLv);  // upLv tells the pass's screen
    // By level: 0 locked, 1 ready to claim, 2 claimed.
    PREFERENCE(BattlePassItemStateFree, Ints, "BattlePassItemStateFree", FirstTwoReady(), emptyIsAbsent, padded)
    PREFERENCE(BattlePassItemStatePremium, Ints, "BattlePassItemStatePremium", FirstTwoReady(), emptyIsAbsent, padded)
    PREFERENCE(BattlePassTime, DateTime, "BattlePassTimeReset", DateTime())
    PREFERENCE(BattlePassDayCount, int, "BattlePassDayCount", 30)  // days left
    PREFERENCE(BattlePassIndex, int, "BattlePassIndex", 0)         // 0 and 1 take turns
    static inline bool fullLv = false;

    // The rewards of each level reached become ready.
    static void AddExpBattlePass(int exp);
    // Where that would lead; changes nothing.
    static Ints AddExpBattlePassTest(int exp);
    static void ReLoadBattlePass();
};
