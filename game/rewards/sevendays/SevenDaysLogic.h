// The seven-day event: seven rewards in order, one on each day that the player claims, and a special one for a club that has come far.
// A day without a claim loses nothing; the event ends two weeks after it was first opened.
#pragma once
#include "base/time/DateTime.h"
#include "rewards/sevendays/Reward7DayDataElement.h"
#include "state/wallet/Reward.h"

namespace SevenDaysLogic {
constexpr int special = 7;  // the index after the days'
enum class State { Received = -1, Claimable, NotYet, ConditionsUnmet, Day7First };

const std::vector<Reward7DayDataElement>& Rewards();

bool IsOffered();              // by the hub
DateTime InitDataEnds7Day();   // its end, which the first call fixes; the clock must be synchronised
bool IsSameDay();              // as that of the last claim
int CurrentIndex();            // the reward of today, claimed or not
std::optional<int> Waiting();  // the first that can be claimed
State StateOf(int index);
std::array<bool, 3> Conditions();  // of the special reward: level, tactic, league

std::optional<Reward> Claim(int index);  // what was paid; none unless it was claimable
}  // namespace SevenDaysLogic
