/*
 * Keeps the remaining buys of the weekly and monthly packs and sells them. The stored history
 * holds a count for each pack, at the pack's index in Packs, and the numbers of the week and month
 * the counts belong to. Left and Buy both begin with CheckTimeWeeklyMonthly, which starts a list
 * over in a new window, so that counts are brought up to date before they are shown or spent.
 */
#include "shop/offers/WeeklyAndMonthly.h"

#include "services/Services.h"
#include "state/clock/CustomTimeManager.h"
#include "state/preferences/RewardPreferences.h"
#include "state/session/Dots.h"
#include "state/wallet/PlayerPrefTrackingCurrency.h"

namespace WeeklyAndMonthly {
namespace {
Reward WithExp(int coins, int exp) { return {.coins = coins, .gk = exp, .df = exp, .mf = exp, .fw = exp}; }
// With Sunday as 0, Monday gives (1 + 6) % 7 = 0 and Sunday gives 6.
int DaysSinceMonday(DateTime date) { return (date.DayOfWeek() + 6) % 7; }
// A reference into history, so changes made through it are in what Store saves.
Ints& ListOf(HistoryBuyWeeklyMonthly& history, List list) { return list == Weekly ? history.ListWeekly : history.ListMonthly; }

void Store(const HistoryBuyWeeklyMonthly& history) {
    RewardPreferences::SetHistoryWeeklyMonthly(std::make_shared<HistoryBuyWeeklyMonthly>(history));
}

// What a list lacks at its end is there in full.
void FillUp(HistoryBuyWeeklyMonthly& history) {
    // An empty weekly list becomes 1, 1, 1, 2, 2; one of three entries gets the last two. Entries
    // go by position, so a new pack belongs at the end of its table.
    for (const List list : {Weekly, Monthly})
        for (Ints& left = ListOf(history, list); left.size() < Packs(list).size();) left.push_back(Packs(list)[left.size()].limit);
}

// A window is known by its number alone, without the year.
HistoryBuyWeeklyMonthly CheckTimeWeeklyMonthly() {
    const auto stored = RewardPreferences::GetHistoryWeeklyMonthly();
    HistoryBuyWeeklyMonthly history = stored ? *stored : HistoryBuyWeeklyMonthly{};
    const auto isNew = [&](int& window, auto numberOf) {
        // Without a synchronised clock the window stays as it was, and so do the stored counts.
        if (!CustomTimeManager::IsSynchronised() || CustomTimeManager::Runs(window, numberOf)) return false;
        window = std::invoke(numberOf, CustomTimeManager::GetCurrentTime());
        return true;
    };
    // Both are worked out before they are tested, since isNew also updates the window's number.
    const bool isNewWeek = isNew(history.WeekOfYear, GetWeekOfYear), isNewMonth = isNew(history.MonthOfYear, &DateTime::Month);
    if (isNewWeek) history.ListWeekly.clear();
    if (isNewMonth) history.ListMonthly.clear();
    FillUp(history);
    if (isNewWeek || isNewMonth) Store(history);
    return history;
}
}  // namespace

// The free pack must stay first in both tables: HasFreePack looks at the front.
const std::vector<WeeklyAndMonthlyRewardModel>& Packs(List list) {
    static const std::vector<WeeklyAndMonthlyRewardModel> weekly{
        {"Free", 0, {.coins = 5000}, "", 1, "Claim_Free_Weekly"},
        {"Exp Pack Small", 250, WithExp(5000, 200), "250%", 1, "Buy_Exp_Pack_Small"},
        {"Exp Pack Big", 400, WithExp(10'000, 400), "300%", 1, "Buy_Exp_Pack_Big"},
        {"Silver Pack", 750, {.coins = 15'000, .silver = 20}, "340%", 2, "Buy_Silver_Pack"},
        {"Gold Pack", 1000, {.coins = 20'000, .gold = 15}, "440%", 2, "Buy_Gold_Pack"}};
    static const std::vector<WeeklyAndMonthlyRewardModel> monthly{
        {"Free", 0, {.coins = 15'000}, "", 1, "Claim_Free_Monthly"},
        {"Contact Pack 1", 1200, {.coins = 20'000, .standard = 10, .silver = 20}, "400%", 4, "Buy_Contact_Pack_1"},
        {"Contact Pack 2", 1960, {.coins = 25'000, .silver = 30, .gold = 20}, "450%", 4, "Buy_Contact_Pack_2"},
        {"Contact Pack 3", 2760, {.coins = 30'000, .standard = 10, .silver = 30, .gold = 40}, "500%", 2, "Buy_Contact_Pack_3"},
        {"Big Silver Pack", 2440, {.coins = 75'000, .silver = 80}, "550%", 2, "Buy_Big_Silver_Pack"},
        {"Big Gold Pack", 3280, {.coins = 100'000, .gold = 60}, "650%", 2, "Buy_Big_Gold_Pack"}};
    return list == Weekly ? weekly : monthly;
}

std::vector<int> Left(List list) {
    HistoryBuyWeeklyMonthly history = CheckTimeWeeklyMonthly();
    return ListOf(history, list);
}

Purchase Buy(List list, int index) {
    const auto place = static_cast<std::size_t>(index);
    const WeeklyAndMonthlyRewardModel& pack = Packs(list).at(place);
    HistoryBuyWeeklyMonthly history = CheckTimeWeeklyMonthly();
    // left refers into history, so mark lowers the count there and then stores the whole. The
    // lambdas use locals and mustn't outlive this call.
    int& left = ListOf(history, list).at(place);
    const auto mark = [&] {
        left--;
        Store(history);
        PlayerPrefTrackingCurrency::Add(&CashInComeModelTracking::WeeklyPack, pack.contents.coins);
    };
    // The leading :: picks the global Buy, which this function's own name would hide.
    Purchase purchase = ::Buy(
        {.price = Price::Gems(pack.Price), .reward = pack.contents, .inStock = [&] { return left > 0; }, .mark = mark, .needsDate = true});
    if (purchase) Analytics::Get().Send((list == Weekly ? "Weekly_" : "Monthly_") + std::string(pack.eventWord));
    return purchase;
}

// If 1 January is a Wednesday, its offset is 2: Sunday the 5th gives (4 + 2) / 7 + 1 = 1, and
// Monday the 6th gives (5 + 2) / 7 + 1 = 2.
int GetWeekOfYear(DateTime date) { return (date.DayOfYear() - 1 + DaysSinceMonday(DateTime(date.Year(), 1, 1))) / 7 + 1; }

DateTime End(List list, DateTime now) {
    // On a Wednesday, 7 - 2 = 5 days lead to the next Monday. Counting from the 1st keeps
    // AddMonths clear of differing month lengths.
    const DateTime next = list == Weekly ? now.Date().AddDays(7 - DaysSinceMonday(now)) : DateTime(now.Year(), now.Month(), 1).AddMonths(1);
    return next.AddSeconds(-1);
}
}  // namespace WeeklyAndMonthly

// Registers the dots while statics are initialised. The second Add runs if the first returned
// true.
static const bool hasFreePackDots =
    Dots::Add("StoreScreen/WeeklyPacks", [] { return WeeklyAndMonthly::HasFreePack(WeeklyAndMonthly::Weekly); }) &&
    Dots::Add("StoreScreen/MonthlyPacks", [] { return WeeklyAndMonthly::HasFreePack(WeeklyAndMonthly::Monthly); });
