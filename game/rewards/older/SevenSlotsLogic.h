// The seven-slot run: one claim on each of seven days in a row, by the device's clock. A day without one begins the run anew.
#pragma once
#include <array>

#include "state/wallet/Reward.h"

namespace SevenSlotsLogic {
constexpr std::array<int, 7> numCoins{50, 75, 100, 0, 125, 150, 0};  // a day without coins gives a player

struct Offer {
    int slot;
    bool canClaim;  // otherwise that slot was claimed today
};
Offer CheckDailyReward();
std::optional<Reward> Claim();  // what was paid
}  // namespace SevenSlotsLogic
