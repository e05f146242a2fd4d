/*
 * Builds the quest list anew, in the order that EventQuestLogic::Sorted gives.
 */
#include "events/timeline/quests/DailyEventQuestMidPanel.h"

#include "events/timeline/quests/DailyEventQuestItem.h"
#include "events/timeline/quests/EventQuestLogic.h"

COMPONENT(DailyEventQuestMidPanel, Component, FIELDS(pbDailyMissionItem, rootDailyMissions))

void DailyEventQuestMidPanel::LoadData() {
    // Without this a second LoadData would append the quests again.
    rootDailyMissions->DestroyChildren();
    for (const DailyEventMission& quest : EventQuestLogic::Sorted())
        pbDailyMissionItem.Make<DailyEventQuestItem>(rootDailyMissions.Get())->SetDataItem(quest);
}
