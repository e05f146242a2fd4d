#include "rewards/missions/MissionPanels.h"

#include "rewards/missions/MissionItem.h"
#include "rewards/missions/MissionScreen.h"
#include "rewards/missions/PointDailyMissionCtrl.h"
#include "ui/lists/LongList.h"

COMPONENT(MissionPanel, Component, FIELDS(list) OPTIONAL(allDone))
COMPONENT(MainMissionPanel, MissionPanel)
COMPONENT(DailyMissionPanel, MissionPanel, FIELDS(pointCtrl) HANDLERS(CheckNotCLaimReward))

void MissionPanel::LoadData() {
    missions = MissionLogic::List(kind);
    list->Show<MissionItem>(std::ssize(missions), [this](MissionItem& row, int i) { row.SetDataItem(missions[i]); });
    if (allDone) allDone->SetActive(missions.empty());
    UpdateMissionDone();
}

void MissionPanel::UpdateMissionDone() { MissionMidPanel::Instance->UpdateDotDone(kind, MissionLogic::CountReady(kind)); }
void MissionPanel::ScrollToTop() { list->ScrollToTop(); }

void DailyMissionPanel::LoadData() {
    MissionPanel::LoadData();
    CheckNotCLaimReward();
}

void DailyMissionPanel::UpdateMissionDone() {
    MissionPanel::UpdateMissionDone();
    pointCtrl->LoadData();
}

void DailyMissionPanel::CheckNotCLaimReward() {
    MissionMidPanel::Instance->UpdateDotDone(kind, MissionLogic::CountReady(kind) + MissionLogic::HasChest());
}
