// A career's club of some evening in a few lines of text: its line-up as it was trained, and what else decides its matches. Without its
// chemistry, whose points are the same in every match.
#pragma once
#include "storage/Preference.h"

struct KeptClub {
    int strength = 0;  // of its line-up
    int formation = 0, tactic = 0;
    Ints strategy, tacticLevels;
    int coachStyle = 0, captainsRole = 0;
    Ints coachLevels;
    std::vector<Ints> players;  // their skills, each beginning with the catalogue's id: the starters in slot order, then the bench
    RECORD(KeptClub, strength, formation, tactic, strategy, tacticLevels, coachStyle, captainsRole, coachLevels, players)

    static KeptClub Now();
    void TakeOver() const;  // in place of the present line-up
};
