/*
 * Fills a tab from MissionLogic::List, then calls UpdateMissionDone, through which the daily tab
 * also refreshes its points and chests.
 */
#include "rewards/missions/MissionPanels.h"

#include "rewards/missions/MissionItem.h"
#include "rewards/missions/PointDailyMissionCtrl.h"
#include "shell/widgets/Countdown.h"
#include "state/clock/CustomTimeManager.h"
#include "ui/lists/LongList.h"

COMPONENT(MissionPanel, Component, FIELDS(list) OPTIONAL(allDone))
COMPONENT(MainMissionPanel, MissionPanel)
COMPONENT(DailyMissionPanel, MissionPanel, FIELDS(timeLeft))

void MissionPanel::LoadData() {
    missions = MissionLogic::List(kind);
    // The callback reads the member by index, so the vector and the number of rows have to be
    // renewed together, as here.
    list->Show<MissionItem>(std::ssize(missions), [this](MissionItem& row, int i) { row.SetDataItem(missions[i]); });
    if (allDone) allDone->SetActive(missions.empty());
    UpdateMissionDone();
}

void MissionPanel::ScrollToTop() { list->ScrollToTop(); }

void DailyMissionPanel::LoadData() {
    MissionPanel::LoadData();
    // Runs to the next midnight: at 15:00 on one day, to 00:00 of the following one.
    timeLeft->Start(CustomTimeManager::GetCurrentTime().Date().AddDays(1));
}

void DailyMissionPanel::UpdateMissionDone() { object().FindAbove<PointDailyMissionCtrl>()->LoadData(); }
