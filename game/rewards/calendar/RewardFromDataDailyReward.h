// What an entry of the calendar gives.
#pragma once
#include "rewards/calendar/CalendarRecords.h"
#include "state/wallet/Reward.h"

namespace RewardFromDataDailyReward {
RewardKind KindOf(int typeRewardDailyEnum);  // raises std::out_of_range for a number that is no kind
// The bounds of "100-300"; none for anything else.
std::optional<std::pair<int, int>> RangeOf(const std::string& quantity);
std::optional<int> NumberOf(std::string_view quantity);

// The random kinds are drawn now. An amount that can't be read is nothing; an unknown kind or a broken range raises an error.
Reward GenerateRewardByEnum(const DailyRewardDayData& day);
}  // namespace RewardFromDataDailyReward
