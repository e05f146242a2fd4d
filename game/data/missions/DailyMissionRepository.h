#pragma once
#include "data/missions/MissionNumbers.h"
#include "data/missions/MissionRows.h"
#include "data/store/BaseRepository.h"

class DailyMissionRepository : public TableRepository<DailyMission> {
public:
    static void init2() { CreateAgain(); }

    static std::vector<DailyMission> GetAllDailyMissions();
    static std::vector<DailyMission> GetListAllDailyMissions() { return GetAllDailyMissions(); }
    static std::vector<DailyMission> GetListDailyMissions();  // not claimed yet
    static std::optional<DailyMission> GetDailyMissionById(int id);

    // So much more for the open missions of this type.
    static void UpdateListMissionsByType(DailyMissions::Type type, int cnt);
    static void UpdateDailyMission(int id);  // claimed
    static void ResetAllMissions();          // a new day; the log-in mission starts complete
    static bool CheckFinishDailyMissions();
    // Adds the progress of a cloud save, given by ascending mission.
    static void UpdateListMissionsForSaveLoadData(const std::vector<int>& arrayComplete, const std::vector<int>& arrayClaim);
};
