// Banners, seasons and events have a first date, and come again after it.
//
//     const DateTime end = Recurring::Next(DateTime(2025, 7, 31, 23, 0, 0), Recurring::Monthly);
#pragma once
#include "base/time/DateTime.h"

namespace Recurring {
enum Period { Monthly = 1, Yearly = 12 };

// The first date of the series that hasn't passed: `first` itself up to that moment. The 31st is the last day of a shorter month.
DateTime Next(DateTime first, Period period, DateTime now);
DateTime Next(DateTime first, Period period);  // by the game's clock
}  // namespace Recurring
