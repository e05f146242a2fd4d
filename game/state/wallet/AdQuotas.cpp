/*
 * Keeps the day's remaining ad counts in one stored record. Every question and every spending goes
 * through Today, which renews the record when its day is over. Most quotas also draw on a shared
 * daily total.
 */
#include "state/wallet/AdQuotas.h"

#include "state/clock/CustomTimeManager.h"

static void Store(const QuantityDailyAds& quotas) { RewardPreferences::SetAdsDailyQuantity(std::make_shared<QuantityDailyAds>(quotas)); }

// The one quota that neither needs nor lowers the shared total.
static bool CountsForTheDay(AdQuotas::Quota quota) { return quota != &QuantityDailyAds::ResetTransferByGold; }

void AdQuotas::Renew() {
    QuantityDailyAds quotas;
    quotas.DayInYear = CustomTimeManager::GetCurrentTime().DayOfYear();
    quotas.Quantity = perDay;
    quotas.Home = quotas.ResetTransferByGold = 3;
    quotas.Gold = quotas.Transfer = quotas.RecoveryEnergy = quotas.GachaStandard = quotas.GachaSilver = quotas.GachaGold = 1;
    Store(quotas);
}

QuantityDailyAds AdQuotas::Today() {
    const auto stored = RewardPreferences::GetAdsDailyQuantity();
    // Until the clock is synchronised nothing is renewed: the stored counts hold whatever their
    // day, or default ones are returned unsaved.
    if (!CustomTimeManager::IsSynchronised()) return stored ? *stored : QuantityDailyAds{};
    if (stored && CustomTimeManager::Runs(stored->DayInYear, &DateTime::DayOfYear)) return *stored;
    Renew();
    return *RewardPreferences::GetAdsDailyQuantity();
}

std::string AdQuotas::LeftToday() { return std::to_string(Today().Quantity) + "/" + std::to_string(perDay); }

bool AdQuotas::Allow(Quota quota) {
    const QuantityDailyAds left = Today();
    return left.*quota > 0 && (left.Quantity > 0 || !CountsForTheDay(quota));
}

void AdQuotas::Spend(Quota quota) {
    QuantityDailyAds left = Today();
    // Stops at 0, so spending without asking Allow first can't leave a negative count.
    const auto lower = [](int& count) { count = std::max(count - 1, 0); };
    lower(left.*quota);
    // The total itself may be the quota spent; the first test keeps it from being lowered twice.
    if (quota != &QuantityDailyAds::Quantity && CountsForTheDay(quota)) lower(left.Quantity);
    Store(left);
}
