// The day's mission points, and the five chests along their bar.
#pragma once
#include "rewards/missions/MissionLogic.h"
#include "ui/Image.h"
#include "ui/Text.h"

class CountBar;
class RewardCells;

class MissionChest : public Component {
public:
    void Show(int points, MissionState state);
    Event<> onClick;

private:
    void Click() { onClick.Raise(); }
    Ref<Object> glow, claimedMark;
    Ref<Image> chest;
    Ref<Text> needs;
    REFLECTED
};

class PointDailyMissionCtrl : public Component {
public:
    void LoadData();
    void ClickReward(int i);  // claims a chest that is ready, and shows what another one holds
    void CLickBgButton() { objBgButton->SetActive(false); }

private:
    Ref<Text> txtPointCurrent;
    Ref<CountBar> imgSliderPoint;
    std::vector<Ref<MissionChest>> listObjTime;
    Ref<Object> objBgButton, objHold;  // the preview, on what closes it
    Ref<RewardCells> holds;
    REFLECTED
};
