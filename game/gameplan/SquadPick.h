#pragma once
#include "gameplan/SlotPick.h"

// The best line-up that the whole squad gives for these slots: one card of each real player can be among its 23.
struct SquadPick {
    DeckPlayers main;      // in slot order
    DeckPlayers sub;       // by role
    DeckPlayers reserves;  // everybody else
};

// With fillUp a squad short of goalkeepers, say, gets more others on the bench.
SquadPick AutoPick(const Slots& ordered, bool fillUp);
