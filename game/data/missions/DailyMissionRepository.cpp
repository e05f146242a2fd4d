/*
 * Keeps the ordinary daily missions and leaves the changes of a row to DailyProgress, which also
 * writes it. Events add progress by type, claiming marks a single row, and a new day resets them
 * all.
 */
#include "data/missions/DailyMissionRepository.h"

#include "data/missions/DailyProgress.h"
#include "data/store/SavedEntry.h"

std::vector<DailyMission> DailyMissionRepository::GetAllDailyMissions() {
    return Database::Query<DailyMission>("SELECT * FROM DAILYMISSION");
}

std::vector<DailyMission> DailyMissionRepository::GetListDailyMissions() {
    return Database::Query<DailyMission>("SELECT * FROM DAILYMISSION WHERE CLAIM = 0");
}

std::optional<DailyMission> DailyMissionRepository::GetDailyMissionById(int id) {
    return Database::First<DailyMission>("SELECT * FROM DAILYMISSION WHERE ID =?", id);
}

// Complete missions are filtered out by STATUS = 0, so their count stops growing.
void DailyMissionRepository::UpdateListMissionsByType(DailyMissions::Type type, int cnt) {
    for (DailyMission& mission : Database::Query<DailyMission>("SELECT * FROM DAILYMISSION WHERE STATUS = 0 AND TYPE =?", type))
        DailyProgress::Advance(mission, cnt);
}

// An unknown id makes Claim throw.
void DailyMissionRepository::UpdateDailyMission(int id) { DailyProgress::Claim(GetDailyMissionById(id)); }
void DailyMissionRepository::ResetAllMissions() { DailyProgress::Reset(GetAllDailyMissions(), DailyMissions::LogIn); }

bool DailyMissionRepository::CheckFinishDailyMissions() {
    // The last mission of the list doesn't count.
    const std::vector<DailyMission> missions = GetListDailyMissions();
    // The test for emptiness must come first, as end() - 1 is invalid on an empty list. One
    // complete mission is enough, and a single remaining row gives false.
    return !missions.empty() && std::any_of(missions.begin(), missions.end() - 1, [](const DailyMission& m) { return m.STATUS == 1; });
}

void DailyMissionRepository::UpdateListMissionsForSaveLoadData(const std::vector<int>& arrayComplete, const std::vector<int>& arrayClaim) {
    std::vector<DailyMission> missions = Database::Query<DailyMission>("SELECT * FROM DAILYMISSION ORDER BY ID");
    for (std::size_t i = 0; i < missions.size(); i++) {
        // Set before Advance, because Advance writes the row. The saved count is added to the
        // present one: 1 in the row and 2 saved reach a target of 3 and set STATUS.
        missions[i].CLAIM = SavedEntry(arrayClaim, i);
        DailyProgress::Advance(missions[i], SavedEntry(arrayComplete, i));
    }
}
