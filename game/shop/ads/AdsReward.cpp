/*
 * Lists the store's advertisements with their quotas and rewards, finds the one for a type, and
 * pays for it. The same rows feed the dots, which are on while at least one of them is allowed.
 */
#include "shop/ads/AdsReward.h"

#include "base/Random.h"
#include "state/session/Dots.h"
#include "state/wallet/PlayerPrefTrackingCurrency.h"

const std::vector<AdsReward>& AdsReward::All() {
    using Quotas = QuantityDailyAds;
    static const std::vector<Reward> oneOfSix{{.coins = 1000}, {.coins = 3000}, {.gems = 20}, {.gems = 50}, {.energy = 15}, {.energy = 30}};
    static const std::vector<AdsReward> all{
        {RewardAdsEnum::Home, &Quotas::Home, "Ads Pack", "You can obtain random item:", "icons/gift", oneOfSix},
        {RewardAdsEnum::Gold, &Quotas::Gold, "Gems", "You can obtain Gold:", "icons/gem", {{.gems = 10}}},
        {RewardAdsEnum::RecoverEnergy,
         &Quotas::RecoveryEnergy,
         "Recovery Energy",
         "You can obtain Energy:",
         "icons/energy",
         {{.energy = 30}}}};
    return all;
}

AdsReward AdsReward::Of(RewardAdsEnum type) {
    // The enumeration's order matters here: None is 0 and Character 6, so FreePackEvent (7) and
    // MiniGameChristmas (8) are refused.
    if (type < RewardAdsEnum::None || type > RewardAdsEnum::Character)
        throw std::out_of_range("the store has no advertisement of type " + std::to_string(static_cast<int>(type)));
    const auto found = std::ranges::find(All(), type, &AdsReward::type);
    // Transfer, for example, has no row. It gets the general quota and a single empty reward, so
    // Pay still has an outcome to pick.
    return found != All().end() ? *found : AdsReward{type, &QuantityDailyAds::Quantity, "Video Ads", "", "icons/video", {Reward{}}};
}

Reward AdsReward::Pay() const {
    // Drawn once and returned, so the caller can show exactly what was paid.
    const Reward reward = Random("store advertisements").Pick(outcomes);
    AdQuotas::Spend(quota);
    // Only the coins are tracked as income from advertisements, not gems or energy.
    PlayerPrefTrackingCurrency::Add(&CashInComeModelTracking::AdsReward, reward.coins);
    reward.Pay();
    return reward;
}

static bool HasAdvertisement() { return std::ranges::any_of(AdsReward::All(), &AdsReward::IsAllowed); }
// The second name is registered only if the first call returned true.
static const bool hasAdDots = Dots::Add("FreeRewardScreen/StoreAds", HasAdvertisement) && Dots::Add("StoreScreen/Ads", HasAdvertisement);
