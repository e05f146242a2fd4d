#pragma once
#include "data/missions/MissionNumbers.h"
#include "data/missions/MissionRows.h"
#include "data/store/BaseRepository.h"

// The daily missions of the seasonal event.
class DailyEventMissionRepository : public BaseRepository {
public:
    static inline Ref<DailyEventMissionRepository> Instance;
    void init() override { Instance = this; }

    std::vector<DailyEventMission> GetAllDailyMissions();
    std::optional<DailyEventMission> GetDailyMissionById(int id);
    void UpdateListMissionsByType(DailyEventMissions::Type type, int cnt);
    void UpdateDailyMission(int id);  // claimed
    void ResetAllMissions();
    // The claims by ascending mission, as the cloud save holds them.
    std::vector<int> GetListClaimDaillyQuest();
    void UpdateAllMissionIsClaim(const std::vector<int>& arrayClaim);
    void DropTable() { Drop("DAILYEVENTMISSION"); }
};
