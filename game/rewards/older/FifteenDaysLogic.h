// The fifteen-day calendar: a day opens on its date, by the device's clock, and stays open until the cycle ends.
// It keeps its first day where the seven-slot panel does, so a game may offer only one of the two.
#pragma once
#include "rewards/older/DailyRewardLogic.h"
#include "state/wallet/Reward.h"

namespace FifteenDaysLogic {
const DailyRewardLogic::Table& Days();
int CurrentDay();  // from 0; below it when the clock was set back
bool IsClaimed(int day);
bool IsOpen(int day);
bool CheckClaimAll();        // a day is open
int RatingOf(int cardKind);  // as its day shows it

// Each returns what was paid, which may be nothing.
Reward Claim(int day);
Reward ClaimAll();
Reward CheckDailyLogin();  // after the cycle's end: pays what is left of it, and begins the next
}  // namespace FifteenDaysLogic
