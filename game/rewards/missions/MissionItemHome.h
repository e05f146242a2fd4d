// A mission on the hub. A tap opens the missions on its tab.
#pragma once
#include "rewards/missions/MissionLogic.h"
#include "shell/frames/CountBar.h"
#include "ui/Text.h"

class MissionItemHome : public Component {
public:
    void SetDataMission(MissionKind missionType, int missionId);
    void ClickToMission();

private:
    Ref<Text> tmpMissionName, tmpProgress, tmpMoney;
    Ref<CountBar> imgMission;
    Ref<Object> objDot, objReward, objClaim;
    Mission mission;
    REFLECTED
};
