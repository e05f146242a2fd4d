#pragma once
#include "data/missions/MissionNumbers.h"
#include "data/missions/MissionRows.h"
#include "data/store/BaseRepository.h"

// The daily missions of the seasonal event.
class DailyEventMissionRepository : public TableRepository<DailyEventMission> {
public:
    static std::vector<DailyEventMission> GetAllDailyMissions();
    static std::optional<DailyEventMission> GetDailyMissionById(int id);
    static void UpdateListMissionsByType(DailyEventMissions::Type type, int cnt);
    static void UpdateDailyMission(int id);  // claimed
    static void ResetAllMissions();
    // The claims by ascending mission, as the cloud save holds them.
    static std::vector<int> GetListClaimDaillyQuest();
    static void UpdateAllMissionIsClaim(const std::vector<int>& arrayClaim);
};
