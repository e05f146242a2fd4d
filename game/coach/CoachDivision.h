// The coach's career: experience from every match, levels, and ten divisions that ask for wins and a level.
#pragma once
#include <string>

struct CoachDivision {
    static constexpr int Last = 10, ExpOfMatch = 30;

    static int NeedToLeave(int level);  // experience; 0 at the last level

    // Both raise std::out_of_range outside 0 to 10.
    struct Condition {
        int wins, level;
    };
    static Condition GetConditionToNextDivisionManager(int division);  // to reach this one
    static std::string GetDivisionNameString(int division);            // a key of the language table

    // What one match did.
    struct Step {
        int division = 1, level = 1, wins = 0;
        int expBefore = 0, exp = 0, need = 0;  // the bar starts at 0 after a rise; beyond the last level it needs 0
        bool isPromoted = false;
    };
    // Counts a match: at most one level and one division more. A new level brings its tomes, which come from nowhere else.
    static Step LevelUpDivision(bool win);
};
