// When the scouting banners that run now will end. Each comes again month after month.
#pragma once
#include "state/clock/Recurring.h"

namespace BannerDates {
inline DateTime EndOfBanner() { return Recurring::Next(DateTime(2025, 7, 15, 23, 59, 59), Recurring::Monthly); }
inline DateTime EndOfLegend() { return Recurring::Next(DateTime(2025, 7, 31, 23, 59, 59), Recurring::Monthly); }  // the first legend's
}  // namespace BannerDates
