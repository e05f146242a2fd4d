#pragma once
#include "rewards/shown/ItemRank.h"

// The day's reward of a monthly pass, over the hub.
class PopupRewardMonthlyPass : public Component {
public:
    void InitDataPanel(int typeMonthlyPass);
    void ClickClaimReward();

private:
    int _typeMonthlyPass = 0;
    Ref<Text> txtNameTypeMonthlyPass;
    Ref<Image> imgPass;
    Ref<ItemRank> itemReward;
    REFLECTED
};
