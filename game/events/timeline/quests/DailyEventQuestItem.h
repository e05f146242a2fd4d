#pragma once
#include "data/missions/MissionRows.h"
#include "ui/Text.h"

class ButtonSwitch;
class CountBar;
class RewardCells;

// One quest. Its button leads to where it is done, and then claims it.
class DailyEventQuestItem : public Component {
public:
    void SetDataItem(const DailyEventMission& missionItem);
    void ClickButton();

private:
    void Claim();
    void GoTo();

    Ref<Text> tmpMission, tmpStatus;
    Ref<CountBar> imgStatus;
    Ref<RewardCells> rewards;
    Ref<ButtonSwitch> btnClaim;
    Ref<Object> objClaimed;
    DailyEventMission _dailyEventMission;
    REFLECTED
};
