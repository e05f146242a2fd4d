// Training a level: experience of the player's kind goes into it, at ten coins a point, as far as his stars allow.
#pragma once
#include "data/players/PlayerRows.h"

struct AbilityLogic {
    enum class Verdict { Nothing, StarNeeded, TopLevel, NoExperience, NoMoney, Failed, Banked, LevelUp };

    // The star that he needs before he may train at this level; 0 if he has it, or none would help.
    static int StarNeeded(int star, int level);
    // The rating that the next level gives him.
    static int CalculatorOvr(const Footballer& footballer);

    // Everything at once, or nothing. What is short of the next level is kept towards it; more than is missing is never taken.
    static Verdict Train(int footballerId, int experience);
};
