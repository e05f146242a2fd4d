#pragma once

// Progress of the star pass's missions.
struct StarPassMissionClaimLogic {
    // A player was signed.
    static void UpdateContactPlayerMission();
    static void UpdateSpendMoneyMission(int coins);
};
