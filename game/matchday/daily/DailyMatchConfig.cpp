/*
 * Holds the conditions, their texts and the rewards of the daily match.
 */
#include "matchday/daily/DailyMatchConfig.h"

// Shares its index with ListConditionName: a condition that is added or moved here needs its text
// in the same place there.
const std::array<DailyMatchConfig::Condition, 6> DailyMatchConfig::ListCondition{{
    {Condition::Nation, {"England", "Brazil"}},
    {Condition::Nation, {"Brazil", "France"}},
    {Condition::Nation, {"France", "Spain"}},
    {Condition::Nation, {"Spain", "Italy"}},
    {Condition::Nation, {"Italy", "England"}},
    {Condition::TeamRole, {"1", "-1"}},
}};

const std::array<std::string_view, 6> DailyMatchConfig::ListConditionName{
    "Play with 1 player(s) from England or Brazil", "Play with 1 player(s) from Brazil or France",
    "Play with 1 player(s) from France or Spain",   "Play with 1 player(s) from Spain or Italy",
    "Play with 1 player(s) from Italy or England",  "Play with 1 player(s) has \"Leader\" Team Role",
};

DailyMatchConfig::Reward DailyMatchConfig::GetReward(int level) {
    // Levels such as 0 or 19 end here. The rest are tested from the top down, so each line needs
    // only a lower bound: 12 fails 13, passes 10 and gets 6000, 4440 and 3000.
    if (level < 1 || level > 18) return {10000, 7500, 5000};
    if (level > 13) return {8000, 6000, 4000};
    if (level > 10) return {6000, 4440, 3000};
    if (level > 5) return {4000, 3000, 2000};
    return {2000, 1500, 1000};
}
