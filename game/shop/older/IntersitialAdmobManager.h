#pragma once
#include "scene/Component.h"

// Two advertisements of units of their own, beside those of AdmobAdsScript. Neither pays anything.
class IntersitialAdmobManager : public Component {
public:
    static inline Ref<IntersitialAdmobManager> Instance;
    void LoadInterstitialAd();
    void LoadRewardedAd();
    void ShowInterstitialAd();
    void ShowRewardedAd();

private:
    void OnStart() override;
    std::optional<std::string> _interstitialAd, _rewardedAd;  // the units that were asked for
    REFLECTED
};
