// What the user holds, by kind. Features don't change it here: they pay a Reward, and Buy.
#pragma once
#include "state/wallet/RewardKinds.h"

namespace Wallet {
// 0 of what isn't kept in the wallet. Of the kinds that stand for all training experience, the sum of the four pools.
int Held(RewardKind kind);
// Both raise std::invalid_argument for what isn't kept in the wallet. Neither tells a top bar.
void Add(RewardKind kind, int amount);
void Take(RewardKind kind, int amount);  // counts for the missions that ask for spending

void TellTopBars();
// After a transaction failed: what the run remembers and the top bars show is read from the save again.
void Reload();
}  // namespace Wallet
