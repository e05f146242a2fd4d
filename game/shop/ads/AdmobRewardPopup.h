#pragma once
#include "rewards/shown/RewardCells.h"
#include "shell/widgets/ButtonSwitch.h"
#include "shop/ads/AdmobAdsScript.h"

// What one of the store's advertisements can pay, and the button that shows it. It stays open while there is a next one.
class AdmobRewardPopup : public Component {
public:
    void InitUiOnOpen(RewardAdsEnum type);
    void ShowAds();

private:
    Ref<Image> iconImage;
    Ref<Text> nameTypeText, descriptionText, limitText;
    Ref<RewardCells> items;
    Ref<ButtonSwitch> buttonShowAds;
    RewardAdsEnum _rewardAdsEnum = RewardAdsEnum::None;
    REFLECTED
};
