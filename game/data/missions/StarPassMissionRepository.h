#pragma once
#include "data/missions/MissionRows.h"
#include "data/store/BaseRepository.h"

// The missions of the second star pass. Each has tiers: below the target 0, to be claimed 1, claimed 2.
class StarPassMissionRepository : public BaseRepository {
public:
    static inline Ref<StarPassMissionRepository> instance;
    void init() override { instance = this; }

    std::vector<MissionStarPass> GetAllMission();
    std::vector<MissionStarPass> GetListMissionByTypeStarPass(int typeStarPass);
    std::vector<MissionStarPass> GetListMissionByTypeStarPassAndTypeTime(int typeStarPass, int typeTime);
    std::optional<MissionStarPass> GetMissionByInformation(int typeStarPass, int typeTime, int typeMission);
    std::optional<MissionStarPass> GetMissionById(int id);

    void UpdateProgressMission(int id, int progress);
    void UpdateClaimStateMission(int id);  // the first tier that waits
    void ResetMissionByInformation(const MissionStarPass& mission);
    void DropTable() { Drop("MissionStarPassNew"); }

    // These change the row in memory. The first tells whether a tier was reached.
    bool CheckAndUpdateMissionListStateClaim(MissionStarPass& mission);
    void UpdateListStateClaimOnClaim(MissionStarPass& mission);
};
