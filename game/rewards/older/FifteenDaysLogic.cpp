/*
 * Decides which days of the cycle are open and pays them. A day is open once its date has come and
 * its mark isn't set; the first day, the phase and the marks are kept in the preferences. Both
 * claims go through PayOpenDays, which sets the marks and pays within one transaction.
 * CheckDailyLogin ends a cycle after fifteen days, pays its open days by the old table and then
 * writes the state of the next.
 */
#include "rewards/older/FifteenDaysLogic.h"

#include "base/Random.h"
#include "data/pools/TransferPool8Repository.h"
#include "state/preferences/DatetimePreferConfig.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/preferences/RewardPreferences.h"
#include "storage/Storage.h"

namespace {
using Table = DailyRewardLogic;
enum class Claiming { Alone, Together };

struct Card {
    int shown, alone, together;               // ratings; of the fixed player the last two are ids
    std::vector<std::string_view> positions;  // none: any
};
// Card kinds start at Forward, so kind 9 takes row 9 - 6 = 3. A kind below Forward makes at()
// raise an error.
const Card& CardOf(int kind) {
    static const std::array<Card, 6> cards{{{78, 77, 78, {"RWF", "LWF", "CF", "SS"}},
                                            {80, 80, 80, {"DMF", "LMF", "RMF", "CMF", "AMF"}},
                                            {83, 83, 83, {"LB", "RB", "CB"}},
                                            {85, 6062, 7419, {}},
                                            {84, 87, 84, {}},
                                            {84, 89, 84, {}}}};
    return cards.at(kind - Table::Forward);
}

// Without a candidate it raises an error, and the day stays open.
int RandomPlayer(int ovr, const std::vector<std::string_view>& positions) {
    std::vector<TransferPool8Use> rows = TransferPool8Repository::GetListPlayerByOVR(ovr);
    if (!positions.empty()) std::erase_if(rows, [&](const TransferPool8Use& row) { return !std::ranges::count(positions, row.POSITION); });
    return Random("fifteen days").Pick(rows).ID;
}

// The way of claiming picks the number: kind 6 claimed alone draws from rating 77, claimed
// together from 78. For FixedPlayer the number is the id itself and nothing is drawn.
Reward RewardOf(Table::Day day, Claiming way) {
    if (!day.IsCard()) return Reward::Of(static_cast<RewardKind>(day.kind), day.amount);
    const Card& card = CardOf(day.kind);
    const int number = way == Claiming::Alone ? card.alone : card.together;
    return {.players = {day.kind == Table::FixedPlayer ? number : RandomPlayer(number, card.positions)}};
}

// Days that aren't open are passed over, so a range without an open one returns an empty reward.
// An error on the way leaves before Commit, with neither the marks nor the payment committed.
Reward PayOpenDays(int first, int last, Claiming way) {
    Transaction transaction;
    Reward reward;
    for (int day = first; day <= last; day++) {
        if (!FifteenDaysLogic::IsOpen(day)) continue;
        reward += RewardOf(FifteenDaysLogic::Days().at(day), way);
        RewardPreferences::ClaimReward(day);
    }
    reward.Pay();
    transaction.Commit();
    return reward;
}
}  // namespace

const Table::Table& FifteenDaysLogic::Days() { return Table::Of(RewardPreferences::GetDailyPhase()); }
// Whole dates are subtracted, so the day changes at midnight and not 24 hours after the start.
int FifteenDaysLogic::CurrentDay() { return (DateTime::Now().Date() - DatetimePreferConfig::GetFirstDayDaily().Date()).Days(); }
bool FifteenDaysLogic::IsClaimed(int day) { return RewardPreferences::GetDailyReward().at(day) == 1; }
bool FifteenDaysLogic::IsOpen(int day) { return day <= CurrentDay() && !IsClaimed(day); }
int FifteenDaysLogic::RatingOf(int cardKind) { return CardOf(cardKind).shown; }

bool FifteenDaysLogic::CheckClaimAll() {
    for (int day = 0; day < Table::days; day++)
        if (IsOpen(day)) return true;
    return false;
}

Reward FifteenDaysLogic::Claim(int day) { return PayOpenDays(day, day, Claiming::Alone); }
Reward FifteenDaysLogic::ClaimAll() { return PayOpenDays(0, Table::days - 1, Claiming::Together); }

Reward FifteenDaysLogic::CheckDailyLogin() {
    // Days 0 to 14 belong to the cycle; from 15 on it is over.
    if (CurrentDay() < Table::days) return {};
    Transaction transaction;
    const bool hadBegun = DatetimePreferConfig::GetFirstDayDaily().Year() > 1;  // a club that never met the server has no first day
    // The rest has to be paid before the phase and the marks are overwritten, as ClaimAll reads
    // both.
    const Reward reward = hadBegun ? ClaimAll() : Reward{};
    const int level = ProfilePreferences::GetPlayerLevel().at(0);
    // Level 20 is still phase 1, 21 to 40 are phase 2, and 41 begins phase 3.
    RewardPreferences::SetDailyPhase(level <= 20 ? 1 : level <= 40 ? 2 : 3);
    DatetimePreferConfig::SetFirstDayDaily(DateTime::Now());
    RewardPreferences::SetDailyReward(RewardPreferences::GetDefaultDailyReward());
    transaction.Commit();
    return reward;
}
