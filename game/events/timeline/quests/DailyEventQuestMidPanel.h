#pragma once
#include "ui/Layout.h"

// The list of the winter event's quests.
class DailyEventQuestMidPanel : public Component {
public:
    void LoadData();

private:
    Template pbDailyMissionItem;
    Ref<Object> rootDailyMissions;
    REFLECTED
};
