// The login points, one for each claimed day, and the five rewards along their way.
#pragma once
#include "ui/Text.h"

class CountBar;
class ItemRank;

class PointLoginRewardElement : public Component {
public:
    void SetUi(int number, int loginPoints, bool claimed);

private:
    void Claim();

    Ref<CountBar> progressLoginSlider;
    Ref<ItemRank> cell;
    Ref<Text> pointsText;
    Ref<Object> claimButton;  // lies over the cell while it can be claimed
    int milestone = 0;
    REFLECTED
};

class BottomUiTotalClaimDailyReward : public Component {
public:
    void InitUi();

private:
    Ref<Text> totalDayClaimText;
    std::vector<Ref<PointLoginRewardElement>> listPointLoginRewardElements;
    REFLECTED
};
