// How many advertisements are left today, for each feature and for all together.
//
//     if (AdQuotas::Allow(&QuantityDailyAds::Gold)) ...   // and when it was watched:
//     AdQuotas::Spend(&QuantityDailyAds::Gold);
#pragma once
#include "state/preferences/RewardPreferences.h"

namespace AdQuotas {
using Quota = int QuantityDailyAds::*;
constexpr int perDay = 6;

// Renewed first, if the day has changed. Until the clock is synchronised it is what was stored; without that, nothing is left.
QuantityDailyAds Today();
void Renew();
std::string LeftToday();  // "4/6"

// Without a quota: an advertisement that only counts for the day. Refreshes of the market that are paid in gems don't count for it.
bool Allow(Quota quota = &QuantityDailyAds::Quantity);
void Spend(Quota quota = &QuantityDailyAds::Quantity);
}  // namespace AdQuotas
