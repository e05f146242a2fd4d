/*
 * Keeps the seasonal event's daily missions, with the counting, claiming and resetting done by
 * DailyProgress. Progress reaches a mission until its STATUS is 1, and a reset opens it again.
 * Claims travel to and from the cloud save as a plain list, so both directions must sort by ID.
 */
#include "data/missions/DailyEventMissionRepository.h"

#include "data/missions/DailyProgress.h"

std::vector<DailyEventMission> DailyEventMissionRepository::GetAllDailyMissions() {
    return Database::Query<DailyEventMission>("SELECT * FROM DAILYEVENTMISSION");
}

std::optional<DailyEventMission> DailyEventMissionRepository::GetDailyMissionById(int id) {
    return Database::First<DailyEventMission>("SELECT * FROM DAILYEVENTMISSION WHERE ID =?", id);
}

void DailyEventMissionRepository::UpdateListMissionsByType(DailyEventMissions::Type type, int cnt) {
    for (DailyEventMission& mission :
         Database::Query<DailyEventMission>("SELECT * FROM DAILYEVENTMISSION WHERE STATUS = 0 AND TYPE =?", type))
        DailyProgress::Advance(mission, cnt);
}

void DailyEventMissionRepository::UpdateDailyMission(int id) { DailyProgress::Claim(GetDailyMissionById(id)); }
void DailyEventMissionRepository::ResetAllMissions() { DailyProgress::Reset(GetAllDailyMissions(), DailyEventMissions::LogIn); }

std::vector<int> DailyEventMissionRepository::GetListClaimDaillyQuest() {
    return Database::Column<int>("SELECT CLAIM FROM DAILYEVENTMISSION ORDER BY ID");
}

void DailyEventMissionRepository::UpdateAllMissionIsClaim(const std::vector<int>& arrayClaim) {
    std::vector<DailyEventMission> missions = Database::Query<DailyEventMission>("SELECT * FROM DAILYEVENTMISSION ORDER BY ID");
    // The shorter list sets the end, so missions without a saved claim stay as they are.
    for (std::size_t i = 0; i < std::min(missions.size(), arrayClaim.size()); i++) {
        missions[i].CLAIM = arrayClaim[i];
        const bool isDone = i == 0 || missions[i].COMPLETED >= missions[i].TARGET;  // logging in always is
        // An unfinished mission takes its claim as status: with 0 of 3 done, a claim of 1 gives
        // STATUS 1 and a claim of 0 leaves it open.
        missions[i].STATUS = isDone ? 1 : arrayClaim[i];
        Database::Update(missions[i]);
    }
}
