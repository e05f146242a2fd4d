/*
 * Shows a single mission, read anew by its kind and id, with caption, progress, coins and bar, and
 * opens the missions' screen when tapped unless it is claimed.
 */
#include "rewards/missions/MissionItemHome.h"

#include "base/Numbers.h"
#include "base/Texts.h"
#include "rewards/missions/MissionScreen.h"

COMPONENT(MissionItemHome, Component,
          FIELDS(tmpMissionName, tmpProgress, tmpMoney, imgMission, objDot, objReward, objClaim) HANDLERS(ClickToMission))

void MissionItemHome::SetDataMission(MissionKind missionType, int missionId) {
    using enum MissionState;
    // When there is no such mission, a blank one stands in: target 0 gives "(Done)", the bar is
    // empty, and a tap still opens the tab of that kind.
    mission = MissionLogic::Find(missionType, missionId).value_or(Mission{.kind = missionType, .caption = {}, .reward = {}});
    tmpMissionName->SetText(mission.caption);
    // A ready mission keeps its count here, such as "(10/10)", unlike in the list.
    tmpProgress->SetText(mission.target > 0 ? mission.Progress() : Texts::Find("(Done)"));
    tmpMoney->SetText("x" + N0(mission.reward.coins));
    imgMission->SetShare(mission.Share());
    imgMission->SetLook(mission.state == Ready ? "barSun" : "barLime");
    objDot->SetActive(mission.state == Ready);
    objReward->SetActive(mission.state != Claimed && mission.reward.coins > 0);
    objClaim->SetActive(mission.state == Claimed);
}

void MissionItemHome::ClickToMission() {
    if (mission.state != MissionState::Claimed) MissionScreen::Open(mission.kind);
}
