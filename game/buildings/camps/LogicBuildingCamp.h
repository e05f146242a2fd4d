// What stands over a camp on the ground: the time until its next hour, and a bubble while there is something to collect.
#pragma once
#include "ui/Image.h"
#include "ui/Text.h"

struct Camp;

class LogicBuildingCamp : public Component {
public:
    void Show(const Camp& shown);
    void CheckTime();
    void OnHour();
    void ClaimRewardOut();

private:
    const Camp* camp = nullptr;
    Ref<Object> objRewards, timeNextReward;
    Ref<Image> imgReward;
    Ref<Text> txtReward;
    Ref<class Countdown> txtTimeRemain;
    REFLECTED
};
