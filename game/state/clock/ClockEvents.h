// What the game's clock tells those who depend on the date. Nothing is raised before it is synchronised.
//
//     void Calendar::OnCreate() {
//         ClockEvents::OnFirstSynchronised.Add(*this, [this] { Load(); });
//     }
//     static const Subscription renews = ClockEvents::OnNewDay.Add(RenewIfOld);   // rules without an object
//
// A screen that shows something of the day only says so in its layout: BaseScreen.showsToday="true".
#pragma once
#include "base/Event.h"

namespace ClockEvents {
// The date is known, for the first time in this run. Raised again if a listener failed, the save was replaced, or the clock has jumped by
// days: whoever holds stored records in memory reads them anew.
inline Event<> OnFirstSynchronised;
// Follows the one above, and from then on each change of the date: at midnight, or on waking. Whatever belongs to a day is renewed here,
// before anything can count for it. The day is new to this run, not always to the save: a listener asks CustomTimeManager::IsNewDay about
// the day that he stored.
inline Event<> OnNewDay;
// After all of them: the screens read it.
inline Event<> OnDayRenewed;
}  // namespace ClockEvents

// While one of these exists the running day doesn't end. A match holds one: it is booked on the records that it began with, and the new day
// begins right after it.
class HeldDay {
public:
    HeldDay() { count++; }
    ~HeldDay() { count--; }
    HeldDay(const HeldDay&) = delete;
    HeldDay& operator=(const HeldDay&) = delete;
    static bool Exists() { return count > 0; }

private:
    static inline int count = 0;
};
