/*
 * Turns a calendar entry, a kind number and a quantity text, into a payable reward. Fixed kinds
 * read one number, while the two random kinds read a range and draw from it.
 */
#include "rewards/calendar/RewardFromDataDailyReward.h"

#include "base/Log.h"
#include "base/Numbers.h"
#include "base/Random.h"
#include "base/Split.h"

using enum RewardKind;

RewardKind RewardFromDataDailyReward::KindOf(int typeRewardDailyEnum) {
    const auto type = static_cast<TypeRewardDailyEnum>(typeRewardDailyEnum);
    // The check relies on Cash and Gold being the lowest and highest values of the enum.
    if (type < TypeRewardDailyEnum::Cash || type > TypeRewardDailyEnum::Gold) throw std::out_of_range("typeRewardDailyEnum");
    return KindOfListed(type);
}

std::optional<int> RewardFromDataDailyReward::NumberOf(std::string_view quantity) {
    quantity = Trimmed(quantity);
    // One leading plus is dropped after trimming, so " +500 " reads as 500.
    if (quantity.starts_with('+')) quantity.remove_prefix(1);
    int number = 0;
    return ReadNumber(quantity, number) ? std::optional(number) : std::nullopt;
}

std::optional<std::pair<int, int>> RewardFromDataDailyReward::RangeOf(const std::string& quantity) {
    const std::vector<std::string> bounds = Split(quantity, '-');
    if (bounds.size() < 2) return std::nullopt;
    const auto low = NumberOf(bounds[0]), high = NumberOf(bounds[1]);
    return low && high ? std::optional(std::pair(*low, *high)) : std::nullopt;
}

Reward RewardFromDataDailyReward::GenerateRewardByEnum(const DailyRewardDayData& day) {
    const RewardKind kind = KindOf(day.Reward);
    if (kind != RandomCoins && kind != RandomExp) {
        const auto amount = NumberOf(day.Quantity);
        // An unreadable amount is logged and becomes 0, so the claim still goes through.
        if (!amount) Log::Error("Error String Quantity Reward");
        return Reward::Of(kind, amount.value_or(0));
    }
    const auto range = RangeOf(day.Quantity);
    if (!range) throw std::invalid_argument("no range: " + day.Quantity);
    const auto draw = [&] { return Random("calendar").Between(range->first, range->second); };
    if (kind == RandomCoins) return {.coins = draw()};
    Reward reward;
    // Each pool gets a draw of its own: "100-300" may give 120, 215, 180 and 260.
    for (int* pool : {&reward.gk, &reward.fw, &reward.mf, &reward.df}) *pool = draw();
    return reward;
}
