// The three advertisements of the store, and what they pay.
#pragma once
#include "shop/ads/AdmobAdsScript.h"
#include "state/wallet/AdQuotas.h"
#include "state/wallet/Reward.h"

struct AdsReward {
    RewardAdsEnum type;
    AdQuotas::Quota quota;
    const char *name, *description, *picture;
    std::vector<Reward> outcomes;  // one of them, each as likely

    static const std::vector<AdsReward>& All();
    // One without a row counts for the day's six and pays nothing. Those of the events raise std::out_of_range.
    static AdsReward Of(RewardAdsEnum type);

    int Left() const { return AdQuotas::Today().*quota; }
    bool IsAllowed() const { return AdQuotas::Allow(quota); }  // by its own count, and by the day's
    Reward Pay() const;                                        // for one that was watched
};
