/*
 * Keeps the coin and gem balances, counts what is spent toward missions, and reads player prices
 * from two tables by rating. The two budget setters take the new balance and work out the spending
 * from the one still stored, so whoever writes through StoreCoins or StoreGems directly passes the
 * missions by. The operations that add and subtract build on these setters or on the direct
 * stores, and that choice decides whether a mission hears of it. Prices share one lookup, which
 * answers 0 for a rating without an entry.
 */
#include "state/wallet/FinancePreferConfig.h"

#include "base/Numbers.h"
#include "base/Saturate.h"
#include "data/missions/DailyMissionRepository.h"
#include "data/missions/MainMissionRepository.h"
#include "state/session/ClubEvents.h"
#include "state/session/EventHubs.h"

// From a rating of 50 on.
static constexpr int PriceOvrPlayer[] = {
    600,     600,     600,     600,     600,     600,     600,     600,     600,     600,     750,     975,     1200,    1500,    2025,
    2520,    3351,    4263,    5790,    6978,    8208,    9800,    12000,   14000,   18000,   21000,   25000,   30000,   38000,   46000,
    57000,   70000,   82000,   95000,   110000,  140000,  180000,  235000,  289000,  350000,  420000,  500000,  590000,  690000,  800000,
    920000,  1050000, 1190000, 1340000, 1480000, 1600000, 1720000, 1840000, 1960000, 2080000, 2200000, 2320000, 2440000, 2560000, 2680000,
    2800000, 2920000, 3040000, 3160000, 3280000, 3400000, 3520000, 3640000, 3760000, 3880000, 4000000};
// Ends at a rating of 99 with its 50 entries, while the table above has 71 and reaches 120.
static constexpr int PriceOvrPlayerForNegotiate[] = {
    540,   540,   540,   540,    540,    540,    540,    540,    540,    540,    675,    878,    1080,   1350,   1823,   2268,  3016,
    3837,  5211,  6280,  7387,   8691,   10225,  12029,  14151,  16650,  19586,  23044,  27110,  31894,  37522,  45050,  54400, 68000,
    77000, 84000, 97200, 112800, 130050, 147000, 168000, 190000, 206500, 220800, 240000, 257600, 262500, 273700, 294800, 325600};

static void ReportMission(MainMissions::Id id, int spent) { MainMissionRepository::UpdateListMissionsByType(id, spent); }
static void TellFinanceChanged() {
    if (FinanceEventManager::Instance) FinanceEventManager::Instance->ChangeFinance();
}

// Going from 900 to 400 reports 500 as spent; a rise gives a difference below 0 and reports
// nothing. The reports come before the store, so a change that one of them made to the coins would
// be overwritten by StoreCoins.
void FinancePreferConfig::SetCoinBudget(int value, bool isUpdateMission) {
    if (const int spent = SaturatedDifference(LoadCoinBuget(), value); spent > 0 && isUpdateMission) {
        ClubEvents::OnCoinsSpent.Raise(spent);
        ReportMission(MainMissions::CoinsSpent, spent);
    }
    StoreCoins(value);
}

void FinancePreferConfig::SetGemBudget(int value, bool isUpdateMission) {
    if (const int spent = SaturatedDifference(LoadGemBudget(), value); spent > 0 && isUpdateMission)
        ReportMission(MainMissions::GemsSpent, spent);
    StoreGems(value);
}

// A negative value lowers the balance and so counts as spending for missions.
void FinancePreferConfig::AddSubCoinBudget(int value) {
    SetCoinBudget(SaturatedSum(LoadCoinBuget(), value), true);
    TellFinanceChanged();
}

void FinancePreferConfig::AddSubGemsBudget(int value) {
    AddSubGemsBudget2(value);
    TellFinanceChanged();
}

void FinancePreferConfig::SubtractCoinBudget(int value) { AddSubCoinBudget(-value); }

// Goes through SetGemBudget, so 50 gems taken here count for the mission, while
// AddSubGemsBudget(-50) takes as many without a report.
void FinancePreferConfig::SubtractGemsBudget(int value) {
    SetGemBudget(SaturatedDifference(LoadGemBudget(), value), true);
    TellFinanceChanged();
}

void FinancePreferConfig::AddSubCoinBudget2(int value) { StoreCoins(SaturatedSum(LoadCoinBuget(), value)); }
void FinancePreferConfig::AddSubGemsBudget2(int value) { StoreGems(SaturatedSum(LoadGemBudget(), value)); }

// Stores directly, because SetCoinBudget(0, true) would report the whole old balance as spent.
void FinancePreferConfig::SetNewData() {
    StoreCoins(0);
    StoreGems(0);
}

void FinancePreferConfig::SetGoldContact(int value) {
    if (const int spent = GetGoldContact() - value; spent > 0)
        DailyMissionRepository::UpdateListMissionsByType(DailyMissions::GoldContracts, spent);
    StoreGoldContact(value);
}

// A rating of 60 reads index 10, which is 750 in the first table. The bounds are tested before the
// index is formed, so ratings below 50 or past the end give 0.
static int PriceAt(std::span<const int> table, int ovr) {
    return ovr < 50 || ovr >= 50 + static_cast<int>(table.size()) ? 0 : table[ovr - 50];
}
static std::string Text(int price) { return price ? N0(price) : ""; }

int FinancePreferConfig::GetIntPricePlayerByOvr(int ovr) { return PriceAt(PriceOvrPlayer, ovr); }
// The highest rating is 49 + 71 = 120, so 130 is priced as 120, at 4000000. Ratings below 50 still
// give 0.
int FinancePreferConfig::GetPriceIntPlayerByOvr(int ovr) {
    constexpr int highest = 49 + static_cast<int>(std::size(PriceOvrPlayer));
    return PriceAt(PriceOvrPlayer, std::min(ovr, highest));
}
std::string FinancePreferConfig::GetPricePlayerByOvr(int ovr) { return Text(PriceAt(PriceOvrPlayer, ovr)); }
std::string FinancePreferConfig::GetPricePlayerByOvrForNegotiate(int ovr) { return Text(PriceAt(PriceOvrPlayerForNegotiate, ovr)); }
