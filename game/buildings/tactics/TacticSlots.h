// The Training House's four slots for tactics. A tactic in a slot counts the matches played with it; enough of them and coins give a level.
#pragma once
#include "state/wallet/Purchase.h"

struct TacticSlots {
    static constexpr int count = 4, none = -1;

    static int OpenSlots(int level);  // of the Training House
    static bool IsOpen(int slot);
    static int LevelToOpen(int slot);
    static int TacticIn(int slot);            // an id of TacticTraining, or none
    static bool CanBeStarted(int tactic);     // only what the game plan has: nothing else counts matches
    static void Start(int slot, int tactic);  // nothing happens unless both are free
    static void Stop(int slot);               // its matches stay counted

    static bool IsPlayed(int tactic);  // the game plan has chosen it
    static int Played(int tactic);
    static int Needed(int tactic);     // 0 at the top level
    static bool IsReady(int tactic);   // for its next level
    static Price PriceOf(int tactic);  // throws at the top level
    static bool Waits(int slot);       // its tactic is ready, and the next level can be paid
    static Purchase LevelUp(int tactic);
};
