/*
 * Finds the next date of a monthly or yearly series by counting whole periods from its first date.
 */
#include "state/clock/Recurring.h"

#include "state/clock/CustomTimeManager.h"

DateTime Recurring::Next(DateTime first, Period period, DateTime now) {
    if (now <= first) return first;
    // Rounded down to full periods: 14 months of a yearly series give 12. Adding to `first` each
    // time keeps a 31st from sliding to the 28th for good.
    const int months = ((now.Year() - first.Year()) * 12 + now.Month() - first.Month()) / period * period;
    const DateTime latest = first.AddMonths(months);
    return latest >= now ? latest : first.AddMonths(months + period);
}

DateTime Recurring::Next(DateTime first, Period period) { return Next(first, period, CustomTimeManager::GetCurrentTime()); }
