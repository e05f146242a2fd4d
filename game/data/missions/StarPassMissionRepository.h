#pragma once
#include "data/missions/MissionRows.h"
#include "data/store/BaseRepository.h"

// The missions of the second star pass. Each has tiers: below the target 0, to be claimed 1, claimed 2.
class StarPassMissionRepository : public TableRepository<MissionStarPass> {
public:
    static std::vector<MissionStarPass> GetAllMission();
    static std::vector<MissionStarPass> GetListMissionByTypeStarPass(int typeStarPass);
    static std::vector<MissionStarPass> GetListMissionByTypeStarPassAndTypeTime(int typeStarPass, int typeTime);
    static std::optional<MissionStarPass> GetMissionByInformation(int typeStarPass, int typeTime, int typeMission);
    static std::optional<MissionStarPass> GetMissionById(int id);

    static void UpdateProgressMission(int id, int progress);
    static void UpdateClaimStateMission(int id);  // the first tier that waits
    static void ResetMissionByInformation(const MissionStarPass& mission);

    // These change the row in memory. The first tells whether a tier was reached.
    static bool CheckAndUpdateMissionListStateClaim(MissionStarPass& mission);
    static void UpdateListStateClaimOnClaim(MissionStarPass& mission);
};
