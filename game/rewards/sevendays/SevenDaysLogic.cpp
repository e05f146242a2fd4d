/*
 * Works out the event's state from stored preferences: the count of claims, the date of the last
 * one, and a record with the end and the mark of the special reward. StateOf decides what each
 * index is, and Waiting, the dot and Claim go by its answer. Claim pays and writes the new count,
 * date and mark inside one transaction. Waiting and Claim check that the clock is synchronised
 * before they use it; the other functions leave that to their caller.
 */
#include "rewards/sevendays/SevenDaysLogic.h"

#include "data/store/DatabaseManager.h"
#include "state/clock/CustomTimeManager.h"
#include "state/clock/DatedRecords.h"
#include "state/clock/StoredMoments.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/preferences/RewardPreferences.h"
#include "state/session/Dots.h"
#include "state/wallet/PlayerPrefTrackingCurrency.h"
#include "storage/Json.h"
#include "storage/Storage.h"

namespace {
// The count is also the index of the next reward: after three claims, index 3, the fourth day, is
// next. The special reward brings it to 8.
int Claimed() { return RewardPreferences::GetReward7DaysSpecial(); }
// A text that can't be parsed gives a default DateTime.
DateTime EndOf(const End7DaysRewardClaim& record) { return DateTime::Parse(record.EndTime).value_or(DateTime()); }

constexpr TimeSpan length{14 * TimeSpan::day};
const bool isKnown = StoredMoments::Add(
    "End7DaysReward",
    [] {
        const auto end = RewardPreferences::GetEnd7DaysReward();
        return end ? std::optional(EndOf(*end)) : std::nullopt;
    },
    [](DateTime end) {
        // The mark is read first and written back, so moving the end doesn't make the special
        // reward claimable again.
        const int state = RewardPreferences::GetEnd7DaysReward()->stateClaim;
        RewardPreferences::SetEnd7DaysReward(std::make_shared<End7DaysRewardClaim>(End7DaysRewardClaim{end.ToText(), state}));
    },
    length);
// Only its end: the claims count by any date, or each turn of the clock would pay them again.
const bool isDated = DatedRecords::Add(RewardPreferences::End7DaysRewardKey);

Reward RewardOf(const Reward7DayDataElement& day) {
    Reward reward{.coins = day.Cash,
                  .gk = day.GK,
                  .df = day.DF,
                  .mf = day.MF,
                  .fw = day.FW,
                  .standard = day.standardContact,
                  .silver = day.silverContact,
                  .gold = day.goldContact,
                  .exp = day.Exp};
    // An Id of -1 means that the day has no player, and the list stays empty.
    if (day.Id != -1) reward.players = {day.Id};
    return reward;
}
}  // namespace

const std::vector<Reward7DayDataElement>& SevenDaysLogic::Rewards() {
    // Loaded on the first call and kept, so the returned reference stays valid.
    static const auto rewards =
        Json::Load<std::vector<Reward7DayDataElement>>(DatabaseManager::ShippedFile().parent_path() / "rewards/Reward7Days.json");
    return *rewards;
}

bool SevenDaysLogic::IsOffered() {
    const auto end = RewardPreferences::GetEnd7DaysReward();
    if (!end) return Claimed() < special;
    // The seventh claim leaves the count at 7, so the event stays offered for the special reward.
    // Claiming that one sets the mark and ends the offer. Only dates are compared, so the last day
    // counts to its midnight.
    return Claimed() <= special && end->stateClaim == 0 && CustomTimeManager::GetCurrentTime().Date() <= EndOf(*end).Date();
}

DateTime SevenDaysLogic::InitDataEnds7Day() {
    // An end that is already stored is returned unchanged, so later calls can't prolong the event.
    if (const auto end = RewardPreferences::GetEnd7DaysReward()) return EndOf(*end);
    const DateTime now = CustomTimeManager::GetCurrentTime();
    const bool isOver = Claimed() >= special;
    // Days already claimed shorten the span. Without claims it ends at 23:59:59 of the 14th day,
    // today included; with three claims, of the 11th. With all seven claimed it ends now, and the
    // record is written as already claimed.
    const DateTime end = isOver ? now : now.Date().AddDays(length.Days() - Claimed()).AddSeconds(-1);
    RewardPreferences::SetEnd7DaysReward(std::make_shared<End7DaysRewardClaim>(End7DaysRewardClaim{end.ToText(), isOver}));
    return end;
}

bool SevenDaysLogic::IsSameDay() {
    // Without a readable date no claim counts as today's, which leaves the first day claimable.
    const auto last = DateTime::Parse(RewardPreferences::GetDateTimeLogin7DaysSpecial());
    return last && !CustomTimeManager::IsNewDay(*last);
}

// After three claims this is 2 for the rest of that day and 3 from the next. The clamp keeps a
// count of 8 at the special index.
int SevenDaysLogic::CurrentIndex() { return std::clamp(Claimed() - IsSameDay(), 0, special); }

std::array<bool, 3> SevenDaysLogic::Conditions() {
    return {ProfilePreferences::GetPlayerLevel().at(0) >= 15, std::ranges::max(CompetitionPreferences::GetLevelAllTactical()) >= 5,
            CompetitionPreferences::GetLeagueCampaign() >= 4};
}

SevenDaysLogic::State SevenDaysLogic::StateOf(int index) {
    using enum State;
    // The order of the checks matters. Below the special index only the reward equal to the count
    // can be claimed, and not on the day of the last claim. The special one skips the day check,
    // so it can follow the seventh day at once, but unmet conditions are reported before anything
    // about its mark or the seven days.
    if (index < Claimed()) return Received;
    if (index < special) return index == Claimed() && !IsSameDay() ? Claimable : NotYet;
    if (std::ranges::count(Conditions(), false) > 0) return ConditionsUnmet;
    if (const auto end = RewardPreferences::GetEnd7DaysReward(); end && end->stateClaim != 0) return Received;
    return Claimed() >= special ? Claimable : Day7First;
}

std::optional<int> SevenDaysLogic::Waiting() {
    // The clock comes first because IsOffered and StateOf both read the current time.
    if (CustomTimeManager::IsSynchronised() && IsOffered())
        for (int index = 0; index <= special; index++)
            if (StateOf(index) == State::Claimable) return index;
    return std::nullopt;
}
// Only a look at its screen fixes the end.
static std::optional<DateTime> KnownEnd() {
    const auto end = RewardPreferences::GetEnd7DaysReward();
    return end ? std::optional(EndOf(*end)) : std::nullopt;
}
static const bool hasSevenDaysDot = Dots::Add(
    "Reward7DaysScreen", [] { return SevenDaysLogic::Waiting().has_value(); }, KnownEnd);

std::optional<Reward> SevenDaysLogic::Claim(int index) {
    // The state is checked again here, so a second call for the same reward finds it received and
    // pays nothing.
    if (!CustomTimeManager::IsSynchronised() || StateOf(index) != State::Claimable) return std::nullopt;
    const Reward reward = RewardOf(Rewards().at(index));
    Transaction transaction;
    // This must come before the count is raised: a new end is derived from the count, and one
    // claim more would bring it a day forward.
    const DateTime end = InitDataEnds7Day();
    if (index == special) RewardPreferences::SetEnd7DaysReward(std::make_shared<End7DaysRewardClaim>(End7DaysRewardClaim{end.ToText(), 1}));
    RewardPreferences::SetDateTimeLogin7DaysSpecial(CustomTimeManager::GetCurrentTime().ToText());
    // For the special reward this stores 8, which makes index 7 count as received.
    RewardPreferences::SetReward7DaysSpecial(index + 1);
    PlayerPrefTrackingCurrency::Add(&CashInComeModelTracking::Login7Days, reward.coins);
    reward.Pay();
    transaction.Commit();
    return reward;
}
