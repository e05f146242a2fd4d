// The six rewards for the time played today.
#pragma once
#include "base/time/DateTime.h"
#include "rewards/online/OnlineRewardLogic.h"
#include "shell/screens/BaseScreen.h"
#include "ui/Layout.h"
#include "ui/Text.h"

// Declares the screen for online rewards and its rows. The screen keeps the order and the clocks,
// and a row knows only the record it was last given, through which it claims.
class ButtonSwitch;
class CountBar;
class ItemRank;

class ItemRewardOnline : public Component {
public:
    void InitDataItem(RewardOnline record);
    void SetProgress(int seconds);
    void ClickClaimReward();

private:
    Ref<Text> txtTimeOnline;
    Ref<CountBar> progress;
    std::vector<Ref<ItemRank>> cells;
    Ref<ButtonSwitch> btnSwitch;
    Ref<Object> objClaimed;
    // Tier 0 and locked until InitDataItem is called, so that has to come before SetProgress.
    RewardOnline _rewardOnline;
    REFLECTED
};

class OnlineRewardScreen : public BaseScreen {
public:
    static inline Ref<OnlineRewardScreen> Instance;
    void LoadData();
    bool Reload() override;

private:
    void OnStart() override;
    void OnUpdate() override { SetTextTimeRefresh(); }
    void SetTextTimeCurrent();
    void SetTextTimeRefresh();

    Template pbItemReward;
    Ref<Object> objContainer;
    Ref<Text> txtTimeCurrentOnline, txtTimeRefresh;
    // Row i shows the i-th record of the sorted list, not tier i.
    std::vector<Ref<ItemRewardOnline>> _listItemRewardOnline;
    DateTime currentDay;  // whose rewards these are
    REFLECTED
};
