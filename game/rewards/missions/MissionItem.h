// A mission of either list: its caption, how far it is, what it pays, and the one button that claims it or leads to it.
#pragma once
#include "motion/Tween.h"
#include "rewards/missions/MissionLogic.h"
#include "scene/Routine.h"
#include "ui/Text.h"

class ButtonSwitch;
class CountBar;
class ItemRank;

class MissionItem : public Component {
public:
    void SetDataItem(const Mission& shown);
    void ClickButton();

private:
    void Claim();
    Routine HideItem();

    Ref<Text> tmpMission, tmpStatus;
    Ref<CountBar> imgStatus;
    Ref<ItemRank> coin, gem, point;
    Ref<ButtonSwitch> btnClaim;
    Ref<Object> objClaimed;
    Mission mission;
    Routine hiding;
    Tween fading;
    REFLECTED
};
