#pragma once
#include "data/missions/MissionNumbers.h"
#include "data/missions/MissionRows.h"
#include "data/store/BaseRepository.h"

class DailyMissionRepository : public TableRepository<DailyMission> {
public:
    static inline Ref<DailyMissionRepository> Instance;
    void init() override { Instance = this; }
    void init2() { CreateAgain(); }

    std::vector<DailyMission> GetAllDailyMissions();
    std::vector<DailyMission> GetListAllDailyMissions() { return GetAllDailyMissions(); }
    std::vector<DailyMission> GetListDailyMissions();  // not claimed yet
    std::optional<DailyMission> GetDailyMissionById(int id);

    // So much more for the open missions of this type.
    void UpdateListMissionsByType(DailyMissions::Type type, int cnt);
    void UpdateDailyMission(int id);  // claimed
    void ResetAllMissions();          // a new day; the log-in mission starts complete
    bool CheckFinishDailyMissions();
    // Adds the progress of a cloud save, given by ascending mission.
    void UpdateListMissionsForSaveLoadData(const std::vector<int>& arrayComplete, const std::vector<int>& arrayClaim);
};
