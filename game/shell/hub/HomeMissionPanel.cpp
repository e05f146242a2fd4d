/*
 * Shows the day's points and the missions that aren't claimed yet. A new day is handled before
 * anything is drawn, so the points and rows are read after the reset. A tap opens the mission
 * screen on the list that has something to claim.
 */
#include "shell/hub/HomeMissionPanel.h"

#include "data/missions/DailyMissionRepository.h"
#include "data/missions/MainMissionRepository.h"
#include "rewards/missions/MissionConfig.h"
#include "rewards/missions/MissionItemHome.h"
#include "rewards/missions/MissionScreen.h"
#include "state/clock/CustomTimeManager.h"
#include "state/preferences/DatetimePreferConfig.h"
#include "state/preferences/MarketPreferences.h"
#include "state/preferences/RewardPreferences.h"

COMPONENT(HomeMissionPanel, Component, FIELDS(tmpPoints, pointsBar, pbMission, listMissions) HANDLERS(OpenMissions))

void HomeMissionPanel::SetHomeMissions() {
    ResetMissionDay();
    ShowMissions();
}

void HomeMissionPanel::ResetMissionDay() {
    // Nothing is reset until the clock is synchronised. The day saved below makes this return
    // early on later calls, so progress is wiped once a day.
    if (!CustomTimeManager::IsSynchronised() || !CustomTimeManager::IsNewDay(DatetimePreferConfig::GetMissionDay())) return;
    RewardPreferences::SetPointDailyMission(0);
    RewardPreferences::RewardDailyMissionKey.Delete();
    MarketPreferences::SetNumberTimeOffer(6);
    DatetimePreferConfig::SetMissionDay(CustomTimeManager::GetCurrentTime());
    DailyMissionRepository::Instance->ResetAllMissions();
    MainMissionRepository::Instance->UpdateListMissionsByType(MainMissions::Days, 1);
}

void HomeMissionPanel::ShowMissions() {
    const int points = RewardPreferences::GetPointDailyMission();
    tmpPoints->SetText(std::to_string(points) + "/" + std::to_string(MissionConfig::fullPoints));
    // The cast comes before the division, which would otherwise be done in whole numbers and give
    // 0 for anything short of full.
    pointsBar->SetShare(float(points) / MissionConfig::fullPoints);

    // As many as there is room for; main missions once the day's are done.
    constexpr float rowHeight = 108;
    // Rounded down, so that no row is cut off: a height of 400 gives 3 rows.
    const int room = static_cast<int>(listMissions->rect.Height() / rowHeight);
    // The old rows have to go first, because the number of children is what is compared with the
    // room.
    listMissions->DestroyChildren();
    for (const MissionKind kind : {MissionKind::Daily, MissionKind::Main}) {
        if (listMissions->ChildCount() == room) return;
        for (const Mission& mission : MissionLogic::List(kind))
            if (mission.state != MissionState::Claimed && listMissions->ChildCount() < room)
                pbMission.Make<MissionItemHome>(listMissions.Get())->SetDataMission(kind, mission.id);
    }
}

// On the day's missions, unless only the main ones have something to claim.
void HomeMissionPanel::OpenMissions() {
    const bool hasDaily = MissionLogic::HasChest() || MissionLogic::CountReady(MissionKind::Daily) > 0;
    // If both kinds have something to claim, the day's missions win; with nothing to claim it is
    // they again.
    MissionScreen::Open(!hasDaily && MissionLogic::CountReady(MissionKind::Main) > 0 ? MissionKind::Main : MissionKind::Daily);
}
