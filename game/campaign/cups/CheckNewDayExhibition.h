// The end of a cup period: rewards that were won and not claimed go by mail, and new cups are drawn.
#pragma once
#include <string>

struct CheckNewDayExhibition {
    static bool IsDue();  // also before the first period; never while the clock isn't synchronised
    static void CheckNewDay();
    static void AddRewardMailBox(int intModeExhibition);
    static std::string GetMode(int mode);  // as the mail names it
    static void CheckClaimReward();        // mails what was won and not claimed
};
