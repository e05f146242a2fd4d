// What the wallet and the squad tell the features above them. Listeners are called inside the Transaction of the change: what they store
// stands or falls with it, and they show nothing.
//
//     static const Subscription counts = ClubEvents::OnCoinsSpent.Add(CountCoins);
#pragma once
#include "base/Event.h"

namespace ClubEvents {
inline Event<int> OnCoinsSpent;  // those that count for missions
inline Event<> OnPlayerSigned;   // the same
inline Event<> OnLevelGained;    // by a player of the squad, however he trains
inline Event<int> OnPlayerLeft;  // a card of the squad is gone, and its id may be given again: whoever keeps something by it drops that
inline Event<> OnDeckWanted;     // the stored deck is about to be laid out: the moment to mend it
}  // namespace ClubEvents
