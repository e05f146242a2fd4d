// The eleven and the bench learn from a match, and whoever has learnt enough rises.
#pragma once
#include <vector>

struct FootballerTeamRole;

// One player's bar. After a completed level it starts at 0 and ends at what was left over.
struct PlayerLevelUpInformation {
    int Id = 0;
    int CurrentExp = 0, IncreaseExp = 0;  // before and after
    int BonusExp = 0;
    int IsLevelUp = 0;
};

struct MatchExperience {
    // Credits the eleven of the final whistle, then the substitutes, and turns the whole squad's experience into levels.
    static std::vector<PlayerLevelUpInformation> UpdateLevelTeamRole();
    static void UpdateLevelTeamRoleFootballer(FootballerTeamRole row);

    static int GetGain(int minutes);
    static int GetRequirement(int level);                         // to leave it; beyond the table, that of its last level
    static int GetMaxLevelByType(int type);                       // by star rank; 0 for an unknown one
    static bool CheckLevelMaxUpgrade(int numberStar, int level);  // he may still rise
};
