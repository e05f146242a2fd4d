// What the game's clock tells those who depend on the date. Neither is raised before it is synchronised.
//
//     void Calendar::OnCreate() {
//         ClockEvents::OnFirstSynchronised.Add(*this, [this] { Load(); });
//         ClockEvents::OnNewDay.Add(*this, [this] { RenewIfOld(); });
//     }
//     static const Subscription renews = ClockEvents::OnNewDay.Add(RenewQuotas);   // rules without an object
#pragma once
#include "base/Event.h"

namespace ClockEvents {
// The first answer of a run. Raised again by the next answer if a listener failed, or if the save was replaced.
inline Event<> OnFirstSynchronised;
// Follows the one above, and from then on each change of the date: at midnight, or on waking. The day is new to this run, not always to
// the save: a listener compares it with the day that he stored.
inline Event<> OnNewDay;
}  // namespace ClockEvents
