// "Mission.json": the main missions and those of the day.
#include "account/DataSeverSaveLoad.h"
#include "account/save/SaveLink.h"
#include "account/save/SetDataAfterLoad.h"
#include "data/club/PlayerBuildingRepository.h"
#include "data/missions/DailyMissionRepository.h"
#include "data/missions/MainMissionRepository.h"
#include "rewards/missions/MissionLogic.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/preferences/PlayerPreferConfigNew.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/preferences/RewardPreferences.h"

namespace {
using namespace MainMissions;
// From 10 to 100 in fives makes (100 - 10) / 5 + 1 = 19.
constexpr int stepsOfLevels = 19;  // at 10, 15, … 100

// For a save that doesn't say which rewards were taken: all that the game has reached count as taken.
void DeriveMissionSteps(IncreaseMissionMain& missions) {
    // The reference is bound to the member after the stored list has been copied into it, so
    // writes to steps land in the save. The values below come from the device's stores: buildings,
    // campaign and profile must be restored first.
    Ints& steps = missions.listValueIncrease = PlayerPreferConfigNew::GetIncreaseMission();
    Ints& progress = missions.arrayValueComplete;
    // Grows the list so that the indexes below exist, and never shortens it.
    progress.resize(std::max(progress.size(), steps.size()));
    const Ints buildings = PlayerBuildingRepository::GetLevelBuildings();
    steps[Stadium] = progress[Stadium] = buildings.at(0);
    steps[EnergyBuilding] = progress[EnergyBuilding] = buildings.at(2);
    steps[TacticLevel] = progress[TacticLevel] = std::ranges::max(CompetitionPreferences::GetLevelAllTactical());
    // The league and the place both count from 1, and the current one isn't finished. In league 3
    // at place 5, two steps are taken and the progress is 4.
    steps[ClubsOfLeague] = CompetitionPreferences::GetLeagueCampaign() - 1;
    progress[ClubsOfLeague] = CompetitionPreferences::GetIndexInLeague() - 1;
    steps[ChaptersFinished] = SetDataAfterLoad::GetMissionChapter(CompetitionPreferences::GetLeagueCampaign());
    steps[ManagerLevel] = SetDataAfterLoad::GetIncreaseLevel();
    progress[ManagerLevel] = ProfilePreferences::GetPlayerLevel().at(0);
    progress[Days] = 1;
}
}  // namespace

void SaveLink::All(IncreaseMissionMain& missions) {
    Key(missions.listValueIncrease, PlayerPreferConfigNew::IncreaseMissionKey);
    Key(missions.pointCurrent, RewardPreferences::PointDailyMissionKey);
    Key(missions.rewwarDaily, RewardPreferences::RewardDailyMissionKey);
    // These two come from tables, so no Key checks them. Empty lists pass, and SetMissionMain
    // copes with them.
    if (way == Check)
        Require(SoundRange().Holds(missions.arrayValueComplete) && SoundRange().Holds(missions.arrayCompleteDaily), "progress");
}

IncreaseMissionMain DataSeverSaveLoad::GetMissionMainDatatoSave() {
    auto missions = SaveLink::Gathered<IncreaseMissionMain>();
    // The lists carry no ids: an entry belongs to a mission by its place in the order of ID, which
    // must not change between saving and loading.
    missions.arrayValueComplete = SoundRange().Nearest(Database::Column<int>("SELECT COMPLETED FROM MAINMISSION ORDER BY ID"));
    missions.arrayCompleteDaily = SoundRange().Nearest(Database::Column<int>("SELECT COMPLETED FROM DAILYMISSION ORDER BY ID"));
    missions.arrayClaimDaily = Database::Column<int>("SELECT CLAIM FROM DAILYMISSION ORDER BY ID");
    return missions;
}

void SetDataAfterLoad::SetMissionMain(IncreaseMissionMain missions) {
    // Must come before the Apply, which would fill an empty list with defaults and so hide that
    // the save had no steps.
    if (missions.listValueIncrease.empty()) DeriveMissionSteps(missions);
    SaveLink(SaveLink::Apply).All(missions);
    MainMissionRepository::UpdateListMissionsForSaveLoadData(missions.arrayValueComplete);
    // Makes sure there is a first entry to write to.
    if (missions.arrayCompleteDaily.empty()) missions.arrayCompleteDaily.emplace_back();
    missions.arrayCompleteDaily[0] = 1;  // he has logged in
    DailyMissionRepository::UpdateListMissionsForSaveLoadData(missions.arrayCompleteDaily, missions.arrayClaimDaily);
    UpdateMainMission();
}

// One step for each five levels from 10 on: level 14 gives 14 / 5 - 1 = 1 and level 100 gives 19.
// Level 4 would give -1 and is held at 0; above 100 it stays at 19.
int SetDataAfterLoad::GetIncreaseLevel() { return std::clamp(ProfilePreferences::GetPlayerLevel().at(0) / 5 - 1, 0, stepsOfLevels); }

void SetDataAfterLoad::UpdateMainMission() {
    // These two types are set from the cups and the building, whatever progress the save gave
    // them. CatchUp comes last so that it sees the final numbers.
    MainMissionRepository::UpdateListMissionsByType(CupsWon, PlayerPreferConfigNew::GetLeagueExhibition());
    MainMissionRepository::UpdateListMissionsByType(EntertainmentCentre, PlayerBuildingRepository::GetLevelBuildings().at(7));
    MissionLogic::CatchUp();
}
