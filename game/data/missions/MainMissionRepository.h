#pragma once
#include "data/missions/MissionNumbers.h"
#include "data/missions/MissionRows.h"
#include "data/store/BaseRepository.h"

// The main missions, each a chain of steps. Every feature reports what counts for one.
class MainMissionRepository : public TableRepository<MainMission> {
public:
    static void init2() { CreateAgain(); }

    static std::vector<MainMission> GetAllMainMissions();
    static std::vector<MainMission> GetListMainMissions();  // those that the screen shows
    static std::optional<MainMission> GetMainMissionByID(int id);

    // Progress of a mission. What cnt means, the best value so far, the latest, or so many more, depends on the mission.
    static void UpdateListMissionsByType(MainMissions::Id id, int cnt);
    // So many more for the mission that counts the squad.
    static void UpdateListMissionsByType2(int cnt);
    static void RenewTexts();      // after an update: the steps under way keep their target and what they pay
    static void ResetSquadSize();  // the squad was emptied

    // The current step was claimed: the next one begins, or the mission is closed.
    static void UpdateMission(int id);
    static void UpdateListMissionsID(int id);

    // Restores the progress of a cloud save, given by ascending mission. The step counters are restored before.
    static void UpdateListMissionsForSaveLoadData(const std::vector<int>& arrayComplete);
    static bool CheckFinishMainMissions();
};
