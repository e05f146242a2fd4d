// The game's advertisements: one at a time, and the answer comes in a later frame, when the screen that asked may be gone.
//
//     if (!AdQuotas::Allow(&QuantityDailyAds::Gold)) return ShowNotice("There is no more Ads");
//     AdmobAdsScript::ShowAdsRewardManager(RewardAdsEnum::Gold,
//         {.pay = [] { AdQuotas::Spend(&QuantityDailyAds::Gold); gift.Pay(); },
//          .owner = this,
//          .show = [this] { Refresh(); gift.Show(); },
//          .failed = [this] { ShowNotice("Ads is not ready"); }});
#pragma once
#include <functional>
#include <string>

#include "scene/Component.h"

struct Reward;

enum class RewardAdsEnum : int { None, Home, Gold, Transfer, RecoverEnergy, Gacha, Character, FreePackEvent, MiniGameChristmas };

// Each may be left out.
struct AdActions {
    // It was watched: runs in one Transaction with the missions' counts, whatever became of the owner. It touches no screen.
    std::function<void()> pay{};
    Ref<Component> owner{};          // the other two run only while it lives
    std::function<void()> show{};    // after the paying
    std::function<void()> failed{};  // none is ready, another one is running, it wasn't watched to its end, or the paying failed
};

struct AdmobAdsScript {
    static void Start();  // hands the network its key and the units

    // The caller tests and spends its quota. For None nothing happens; FreePackEvent, which has its own operation, and unknown numbers
    // raise std::out_of_range.
    static void ShowAdsRewardManager(RewardAdsEnum reason, AdActions actions);
    static void ShowRewardedAdsByAdsName(const std::string& unit, AdActions actions);
    static void ShowRewardedAdsFreePackEvent(AdActions actions);

    // The gifts and the refill below come back when the date of the device changes.
    static int GiftsLeft();
    static bool HasEnergyRefill();
    // Why it can't be had now, as a key of the language table: today's is used up, or there is nothing to fill, or nobody knows yet.
    static std::string WhyNoEnergyRefill();
    static const std::vector<Reward>& Gifts();
    // These count and pay by themselves, and fail when today's are used up.
    // The hub's free gift: some energy, coins or gems, three times a day.
    static void ShowRewardedAdButton(Component& owner, std::function<void(const Reward& gift)> show, std::function<void()> failed = {});
    // Fills the energy up, once a day.
    static void ShowRewardedAdsEnergy(Component& owner, std::function<void()> show, std::function<void()> failed = {});
    static void ShowAdsRecoverEnergy(Component& owner, std::function<void()> show, std::function<void()> failed = {}) {
        ShowRewardedAdsEnergy(owner, std::move(show), std::move(failed));
    }

    static void ShowAdsInMatch();  // between matches; it gives nothing
    static bool IsRunning();
};
