/*
 * Shows the day's points on a bar with its chests, and handles taps on them. LoadData reads points
 * and states anew and hands them to each MissionChest, which only displays them and passes on its
 * tap. ClickReward either claims the chest and loads again, or opens a preview of what it holds.
 */
#include "rewards/missions/PointDailyMissionCtrl.h"

#include "rewards/missions/MissionConfig.h"
#include "rewards/shown/RewardCells.h"
#include "shell/frames/CountBar.h"
#include "state/preferences/RewardPreferences.h"
#include "ui/layout/Theme.h"

COMPONENT(MissionChest, Component, FIELDS(glow, claimedMark, chest, needs, onClick) HANDLERS(Click))
COMPONENT(PointDailyMissionCtrl, Component,
          FIELDS(txtPointCurrent, imgSliderPoint, listObjTime, objBgButton, objHold, holds) HANDLERS(ClickReward, CLickBgButton))

void MissionChest::Show(int points, MissionState state) {
    needs->SetText(points);
    needs->SetColor(Theme::ReadColor(state == MissionState::Open ? "paper" : "sun"));
    glow->SetActive(state == MissionState::Ready);
    // Ready and claimed chests share the open picture; the glow and the mark tell them apart.
    chest->SetPicture(state == MissionState::Open ? "icons/chest" : "icons/chest-open");
    claimedMark->SetActive(state == MissionState::Claimed);
}

void PointDailyMissionCtrl::LoadData() {
    const int points = RewardPreferences::GetPointDailyMission();
    txtPointCurrent->SetText(points);
    // 45 points fill 0.45 of the bar; more than fullPoints stays at 1.
    imgSliderPoint->SetShare(std::min(1.f, float(points) / MissionConfig::fullPoints));
    // The layout's chests must stand in the order of MissionConfig::chests and not outnumber them,
    // or at throws.
    for (int i = 0; i < std::ssize(listObjTime); i++)
        listObjTime[i]->Show(MissionConfig::chests.at(i).points, MissionLogic::StateOfChest(i));
}

void PointDailyMissionCtrl::ClickReward(int i) {
    // ClaimChest decides by itself whether the chest is ready. If it returns nothing, the chest is
    // still open or already claimed, and the preview follows.
    if (const auto reward = MissionLogic::ClaimChest(i)) {
        reward->Show();
        return LoadData();
    }
    objBgButton->SetActive(true);
    holds->Show(MissionLogic::RewardOfChest(i), MissionLogic::StateOfChest(i) == MissionState::Claimed);
    // Only x follows the tapped chest; the preview keeps its height.
    objHold->rect.SetWorldPosition({listObjTime.at(i)->rect().WorldPosition().x, objHold->rect.WorldPosition().y});
}
