// Collecting from a camp: its page, the quick earn, and the popup that tells what was paid.
#pragma once
#include "buildings/pages/PopupBuildingInfor.h"
#include "state/wallet/Reward.h"

class Button;
struct Camp;

class PopupBuildingCamp : public PopupBuildingInfor {
public:
    void SetCamp(const Camp& shown);
    void CollectReward();
    void ClickQuickEarn();

private:
    void SetButton();

    const Camp* camp = nullptr;
    Ref<Button> btnCollect, btnQuick;
    Ref<Image> imgReward;
    Ref<Text> txtNumberCash;
    REFLECTED
};

class PopupBuildingQuickEarn : public Component {
public:
    void SetReward();
    void ClickBtnQuickNormal() { Take(false); }
    void ClickBtnQuickAds() { Take(true); }

private:
    void OnUpdate() override;
    void Take(bool isFree);

    Ref<Text> txtnumberReward, txtnumberAds, txtnumberQuick;
    Ref<Button> btnFreeAds, btnQuickNormal;
    int ofChange = 0;  // of the save, whose energy comes back with time
    REFLECTED
};

// It only shows: the reward was paid by the tap that opened it.
class PopupRewardEarn : public Component {
public:
    void SetReward(RewardKind type, int numberreward);
    void CLickCLose();

private:
    Ref<Text> txtnumberReward;
    Ref<Image> imgReward;
    Reward reward;
    REFLECTED
};
