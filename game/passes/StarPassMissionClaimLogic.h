// Features report here what counts for the star pass's missions, inside the Transaction of what was done. No report ever raises an error.
#pragma once
#include "passes/StarPassMissionEnum.h"

struct StarPassMissionClaimLogic {
    static void UpdateLoginMission();                                   // the first visit of a day
    static void UpdateExhibitionMission(StarPassMissionEnum enumExhi);  // a cup's final was won
    static void UpdatePlayMatchMission();                               // a new campaign match was kicked off
    static void UpdateLevelUpPlayerMission();
    static void UpdateRankUpPlayerMission();
    static void UpdateUpgradeTeamRoleMission();
    static void UpdatePlayRankMatchMission();
    static void UpdateUpgradeBuildingMission();
    static void UpdateLevelUpTacticalMission();
    static void UpdateClaimDailyPackMission();  // of the login calendar

    // The squad, the wallet and the advertisements report these by themselves.
    static void UpdateContactPlayerMission();
    static void UpdateSpendMoneyMission(int spendAmount);
    static void UpdateWatchAdsMission();

    // The experience that the mission's reached target paid; 0 if none waited.
    static int ClaimWeeklyMission(StarPassMissionEnum missionEnum);
    static int ClaimSeasonMission(StarPassMissionSeasonEnum missionEnum);
};
