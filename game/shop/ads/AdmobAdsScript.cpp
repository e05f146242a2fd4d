/*
 * Runs advertisements one at a time and pays for those that were watched. A rewarded request goes
 * through ShowRewarded to Play, which opens the provider; its answer leads to Pay and then to
 * Tell, which informs the owner. The weak pointer to the open question is shared by Play and
 * IsRunning. The day's free counts are renewed before they are read, so their readers needn't do
 * it first.
 */
#include "shop/ads/AdmobAdsScript.h"

#include "base/Log.h"
#include "base/Random.h"
#include "data/missions/DailyEventMissionRepository.h"
#include "data/missions/MainMissionRepository.h"
#include "passes/StarPassMissionClaimLogic.h"
#include "services/Services.h"
#include "services/Settings.h"
#include "state/clock/CustomTimeManager.h"
#include "state/preferences/DatetimePreferConfig.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/preferences/RewardPreferences.h"
#include "state/wallet/EnergyRecovery.h"
#include "state/wallet/Purchase.h"
#include "state/wallet/Reward.h"
#include "state/wallet/Wallet.h"
#include "storage/Storage.h"

namespace {

struct Reason {
    RewardAdsEnum reason;
    const char *setting, *event;  // the setting names its unit
};
// A reason without a row can't be shown by ShowAdsRewardManager, which throws for it. A null event
// means that nothing is sent to the analytics.
constexpr Reason reasons[] = {{RewardAdsEnum::Home, "homeRewardId", "Show_Admob_Pack_Home"},
                              {RewardAdsEnum::Gold, "goldRewardId", "Show_Admob_Gold"},
                              {RewardAdsEnum::Transfer, "transferRewardId", "Show_Admob_Transfer"},
                              {RewardAdsEnum::RecoverEnergy, "recoverEnergyRewardId", "Show_Admob_Recovery_EnergyX30"},
                              {RewardAdsEnum::Gacha, "gachaRewardId", nullptr},
                              {RewardAdsEnum::Character, "characterRewardId", nullptr},
                              {RewardAdsEnum::MiniGameChristmas, "chrismasMiniGameRewardId", nullptr}};

// Of the advertisement that runs; its provider holds it. One that answers twice, or drops the question, blocks and pays nothing more.
std::weak_ptr<bool> awaited;

// False if it can't be shown now.
bool Play(const std::string& unit, std::function<void(bool watched)> ended) {
    // On this path the callback is dropped uncalled, so the caller has to report the failure
    // itself.
    if (AdmobAdsScript::IsRunning() || !Advertisements::Get().IsReady(unit)) return false;
    const auto isOpen = std::make_shared<bool>(true);
    // Set before Show, so that the advertisement counts as running even if the provider answers
    // within that call. Once Play returns, only the provider's callback keeps the flag alive.
    awaited = isOpen;
    Advertisements::Get().Show(unit, [isOpen, ended = std::move(ended)](bool watched) {
        // The flag is cleared before the callback runs: a second answer finds false and is
        // ignored, and the callback may already start another advertisement.
        if (std::exchange(*isOpen, false)) ended(watched);
    });
    return true;
}

// Counts the missions and pays as one step, and tells whether that succeeded. Commit comes last,
// so an exception in any earlier part leaves the transaction uncommitted.
bool Pay(const AdActions& actions) {
    const bool paid = Guard("reward of an advertisement", [&] {
        Transaction transaction;
        DailyEventMissionRepository::UpdateListMissionsByType(DailyEventMissions::Ads, 1);
        MainMissionRepository::UpdateListMissionsByType(MainMissions::Ads, 1);
        if (actions.pay) actions.pay();
        StarPassMissionClaimLogic::UpdateWatchAdsMission();
        transaction.Commit();
    });
    // The payment may have got partway before it failed, so the wallet is loaded again.
    if (!paid) Wallet::Reload();
    return paid;
}

void Tell(const AdActions& actions, bool paid) {
    const auto& action = paid ? actions.show : actions.failed;
    // The owner is tested now, not when the advertisement was asked for. Without an owner neither
    // action runs, even if the payment went through.
    if (actions.owner && action) Guard("end of an advertisement", action);
}

void ShowRewarded(const std::string& unit, const AdActions& actions) {
    // The callback copies the unit and the actions, because the answer can come after the caller's
    // references are gone. An advertisement that wasn't watched to its end skips Pay and ends in
    // the failed action.
    if (Play(unit, [=](bool watched) { Tell(actions, watched && Pay(actions)); })) return;
    Tell(actions, false);
    Log::Info("Ads cannot show");
}
}  // namespace

void AdmobAdsScript::Start() {
    Advertisements& network = Advertisements::Get();
    // The network gets its key before the units are loaded.
    network.Start(Settings::Get("sdkKey"));
    for (const char* setting : {"interstitialId", "rewardedId", "freePackEventId"}) network.Load(Settings::Get(setting));
    for (const Reason& reason : reasons) network.Load(Settings::Get(reason.setting));
}

static void RenewFreeAds() {
    const DateTime now(DateTime::Now().Ticks());  // without its time zone: another one would make the stored day an earlier one
    // A stored day later than today also ends here: with 5 May stored and the clock set back to 4
    // May, nothing is renewed until 6 May.
    if (DatetimePreferConfig::GetAdmobDay().Date() >= now.Date()) return;
    RewardPreferences::SetNumberAds(RewardPreferences::NumberAdsKey.Default());
    // 0 means that the refill is unused today; ShowRewardedAdsEnergy stores 1 when it pays.
    RewardPreferences::SetEnergyAds(0);
    DatetimePreferConfig::SetAdmobDay(now);
}

int AdmobAdsScript::GiftsLeft() {
    RenewFreeAds();
    // A negative stored count is reported as 0, so callers can test for exactly 0.
    return std::max(RewardPreferences::GetNumberAds(), 0);
}

bool AdmobAdsScript::HasEnergyRefill() {
    RenewFreeAds();
    return RewardPreferences::GetEnergyAds() != 1;
}

// An empty string means that the refill can be had. The used-up case is tested first, so it is
// named even while the date is unknown or the energy is full.
std::string AdmobAdsScript::WhyNoEnergyRefill() {
    if (!HasEnergyRefill()) return "No ad remain!";
    if (!CustomTimeManager::IsSynchronised()) return Purchase::noDate;  // what came back meanwhile isn't there yet
    return ProfilePreferences::GetEnergy() >= EnergyRecovery::Cap() ? "Your energy is full." : "";
}

const std::vector<Reward>& AdmobAdsScript::Gifts() {
    // One list serves both the draw and the screen that shows what the gift can be.
    static const std::vector<Reward> gifts{{.energy = 20}, {.coins = 200}, {.gems = 10}, {.energy = 10}, {.coins = 100}, {.gems = 20}};
    return gifts;
}

bool AdmobAdsScript::IsRunning() {
    // The lock fails once the provider has dropped its callback; a flag that is still held but
    // false belongs to an advertisement that has answered.
    const auto isOpen = awaited.lock();
    return isOpen && *isOpen;
}

void AdmobAdsScript::ShowAdsRewardManager(RewardAdsEnum reason, AdActions actions) {
    Log::Info("Show Ads");
    if (reason == RewardAdsEnum::None) return;
    const auto found = std::ranges::find(reasons, reason, &Reason::reason);
    // Thrown before anything is shown or sent.
    if (found == std::end(reasons)) throw std::out_of_range("no advertisement for the reason " + std::to_string(static_cast<int>(reason)));
    ShowRewardedAdsByAdsName(Settings::Get(found->setting), std::move(actions));
    if (found->event) Analytics::Get().Send(found->event);
}

void AdmobAdsScript::ShowRewardedAdsByAdsName(const std::string& unit, AdActions actions) { ShowRewarded(unit, actions); }

void AdmobAdsScript::ShowRewardedAdsFreePackEvent(AdActions actions) { ShowRewarded(Settings::Get("freePackEventId"), actions); }

void AdmobAdsScript::ShowRewardedAdButton(Component& owner, std::function<void(const Reward&)> show, std::function<void()> failed) {
    // Shared by the two callbacks: pay fills it in, and show reads it. As show runs only after a
    // successful payment, it sees the gift that was drawn.
    const auto gift = std::make_shared<Reward>();
    const auto pay = [gift] {
        // The count is read again at payment, and GiftsLeft renews the day first. With three left,
        // 2 is stored; an advertisement that ends after midnight spends from the new day's count.
        RewardPreferences::SetNumberAds(GiftsLeft() - 1);
        *gift = Random("free gift").Pick(Gifts());
        gift->Pay();
    };
    const AdActions actions{pay, &owner, [gift, show] { show(*gift); }, std::move(failed)};
    // With no gift left the owner hears of the failure at once, and no advertisement is opened.
    if (GiftsLeft() == 0) return Tell(actions, false);
    ShowRewarded(Settings::Get("rewardedId"), actions);
}

void AdmobAdsScript::ShowRewardedAdsEnergy(Component& owner, std::function<void()> show, std::function<void()> failed) {
    const auto pay = [] {
        RewardPreferences::SetEnergyAds(1);
        ProfilePreferences::SetNewEnergy(EnergyRecovery::Cap(), true);
    };
    const AdActions actions{pay, &owner, std::move(show), std::move(failed)};
    // Tested before the advertisement opens, so nobody watches one for a refill that can't be had.
    if (!WhyNoEnergyRefill().empty()) return Tell(actions, false);
    ShowRewarded(Settings::Get("rewardedId"), actions);
}

void AdmobAdsScript::ShowAdsInMatch() {
    // The result is dropped: if none is ready, nothing happens. While it runs it still counts as
    // the one advertisement, so a rewarded one is refused.
    Play(Settings::Get("interstitialId"), [](bool) {});
}
