// The row of a mission: it leads to where the mission is advanced, claims it, or says that it is done.
#pragma once
#include "passes/shown/PassMission.h"
#include "ui/Text.h"

class StarPassMisstionElement : public Component {
public:
    void SetUi(const PassMission& shown);

private:
    void ClickGoTo();
    void ClickClaim();

    Ref<Text> nameMissionText;
    Ref<class CountBar> progressBar;
    Ref<class ItemRank> rewardExp;
    Ref<Object> goToButton, claimButton, openMark, claimedMark;
    PassMission mission;
    REFLECTED
};
