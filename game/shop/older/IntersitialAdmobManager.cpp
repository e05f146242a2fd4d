/*
 * Loads an interstitial and a rewarded ad as soon as the component starts, and shows either when
 * asked. Loading stores the unit's name, and showing needs that stored name and a ready ad.
 */
#include "shop/older/IntersitialAdmobManager.h"

#include "base/Log.h"
#include "services/Services.h"
#include "services/Settings.h"

COMPONENT(IntersitialAdmobManager, Component)

static bool CanShow(const std::optional<std::string>& unit) { return unit && Advertisements::Get().IsReady(*unit); }

void IntersitialAdmobManager::OnStart() {
    LoadInterstitialAd();
    LoadRewardedAd();
}

void IntersitialAdmobManager::LoadInterstitialAd() {
    Log::Info("Loading the interstitial ad.");
    // emplace stores the name and returns a reference to it, so Load gets the very unit that the
    // showing method checks later.
    Advertisements::Get().Load(_interstitialAd.emplace(Settings::Get("adUnitId")));
}

void IntersitialAdmobManager::LoadRewardedAd() {
    Log::Info("Loading the rewarded ad.");
    Advertisements::Get().Load(_rewardedAd.emplace(Settings::Get("adRewardId")));
}

void IntersitialAdmobManager::ShowInterstitialAd() {
    if (!CanShow(_interstitialAd)) return Log::Warning("Interstitial ad is not ready yet.");
    Log::Info("Showing interstitial ad.");
    Advertisements::Get().Show(*_interstitialAd, [](bool) {});
}

void IntersitialAdmobManager::ShowRewardedAd() {
    if (!CanShow(_rewardedAd)) return;
    // The callback only logs a watched ad.
    Advertisements::Get().Show(*_rewardedAd, [](bool watched) {
        if (watched) Log::Info("Rewarded ad rewarded the user.");
    });
}
