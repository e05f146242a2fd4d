// The daily match: one opponent a day, for a line-up that meets the day's condition, until it is won.
#pragma once
#include <string>

struct DailyMatchResult;

struct DailyMatchLogic {
    // The home cache's record. One that names no club or condition is drawn anew first.
    static const DailyMatchResult& Today();
    static int OpponentStrength(int userStrength) { return static_cast<int>(0.75 * userStrength); }
    // Whether the starters of the saved deck meet a condition, 0 to 5. The day's record keeps the answer as Qualified.
    static bool CheckCondition(int index);
    static bool EnoughCondition();
    // The condition in the player's language, and below it how many wins are left today.
    static std::string GetConditionText(int index);
    // Closes the day, if the line-up was qualified.
    static void BookWin(int myScore, int otherScore, int rank);
};
