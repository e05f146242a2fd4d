#pragma once
#include "motion/Tween.h"
#include "ui/Image.h"
#include "ui/Text.h"

class ClaimBox;
class RewardCells;

// One level of the chapter's track at a time, with arrows to the others.
class InforLevelSideQuest : public Component {
public:
    void SetData(int level);
    void SetClaimAfterAddExp();  // the bar of the level on view glides to what it has now
    void ClickNextLevel();
    void ClickBackLevel();
    void CLickClaimRewardLevelCampaign();

private:
    float ShowLevel();  // returns how full its bar is

    Ref<Image> imgLevelProgress;
    Ref<Text> txtlevel, txtEXPChapter;
    Ref<RewardCells> rewardCells;
    Ref<ClaimBox> claimBox;
    std::vector<Ref<Object>> listObjNextBack, listImageDotNextBack;  // next, then back
    int levelCurrent = 0;
    Tween gain;
    REFLECTED
};
