#pragma once
#include "base/Event.h"
#include "storage/Preference.h"

struct End7DaysRewardClaim {
    std::string EndTime;
    int stateClaim = 0;
    RECORD(End7DaysRewardClaim, EndTime, stateClaim)
};
struct HistoryBuyWeeklyMonthly {
    int WeekOfYear = 0, MonthOfYear = 0;
    Ints ListWeekly, ListMonthly;
    RECORD(HistoryBuyWeeklyMonthly, WeekOfYear, MonthOfYear, ListWeekly, ListMonthly)
};
struct CoachManagerDivision {
    int Division = 0, Level = 0, TotalWin = 0, Exp = 0;
    RECORD(CoachManagerDivision, Division, Level, TotalWin, Exp)
};
struct UserDataGiftCodeSaveLoad {
    std::vector<std::string> ListReceivedGiftCode;
    RECORD(UserDataGiftCodeSaveLoad, ListReceivedGiftCode)
};
// Rewarded advertisements watched on one day.
struct QuantityDailyAds {
    int DayInYear = 0, Quantity = 0, Home = 0, Gold = 0, Transfer = 0, RecoveryEnergy = 0;
    int GachaStandard = 0, GachaSilver = 0, GachaGold = 0, ResetTransferByGold = 0;
    RECORD(QuantityDailyAds, DayInYear, Quantity, Home, Gold, Transfer, RecoveryEnergy, GachaStandard, GachaSilver, GachaGold,
           ResetTransferByGold)
};

// The daily loops: login calendars, missions' points, online time, advertisements.
// Records read as none until they were stored.
struct RewardPreferences {
    // Login calendars and daily missions.
    PREFERENCE(DailyPhase, int, "Football_DailyLoginPhase", 1)
    PREFERENCE(DailyReward, Ints, "Football_DailyRewardClaimed", Zeros(15), emptyIsAbsent, padded)
    static Ints GetDefaultDailyReward() { return Zeros(15); }
    static void ClaimReward(int idx);
    PREFERENCE(Reward7DaysSpecial, int, "Reward7DaysSpecial", 0)
    PREFERENCE(DateTimeLogin7DaysSpecial, std::string, "DateTimeLogin7DaysSpecial", "")
    PREFERENCE(End7DaysReward, std::shared_ptr<End7DaysRewardClaim>, "End7DaysReward", nullptr)
    PREFERENCE(PointDailyMission, int, "pointDailyMission", 0)
    PREFERENCE(RewardDailyMission, Ints, "rewarDailyMission", Zeros(5))

    // Star pass and store history.
    PREFERENCE(DailyLoginDayStarPass, std::string, "DailyLoginDayStarPass", "")
    PREFERENCE(LastWeekStarPass, std::string, "LastWeekStarPass", "")
    PREFERENCE(DailyLoginDayStarPassNew, std::string, "DailyLoginDayStarPassNew", "")
    PREFERENCE(LastWeekStarPassNew, std::string, "LastWeekStarPassNew", "")
    PREFERENCE(HistoryWeeklyMonthly, std::shared_ptr<HistoryBuyWeeklyMonthly>, "HistoryWeeklyMonthly", nullptr)

    // The day each monthly pass last paid out; now, when it never did. Where that matters, ask whether the key is there.
    PREFERENCE_AS(TimeClaimMonthlyPass1, ReadTimeClaimMonthlyPass1, SetTimeClaimMonthlyPass1, DateTime, "TimeClaimMonthlyPass1", DateTime())
    PREFERENCE_AS(TimeClaimMonthlyPass2, ReadTimeClaimMonthlyPass2, SetTimeClaimMonthlyPass2, DateTime, "TimeClaimMonthlyPass2", DateTime())
    static DateTime GetTimeClaimMonthlyPass1() { return TimeClaimMonthlyPass1Key.Has() ? ReadTimeClaimMonthlyPass1() : DateTime::Now(); }
    static DateTime GetTimeClaimMonthlyPass2() { return TimeClaimMonthlyPass2Key.Has() ? ReadTimeClaimMonthlyPass2() : DateTime::Now(); }

    // Coach, gift codes, online time and advertisements.
    PREFERENCE(ExpCoachManager, std::shared_ptr<CoachManagerDivision>, "ExpCoachManager", nullptr)
    PREFERENCE(GiftCodeReceive, std::shared_ptr<UserDataGiftCodeSaveLoad>, "GiftCodeReceive", nullptr)
    PREFERENCE_AS(TimeOnlineReward, GetTimeOnlineReward, StoreTimeOnlineReward, int, "TimeOnlineReward", 0, flush)
    static void SetTimeOnlineReward(int seconds);  // 0 is ignored; a claimable reward shows in the hub
    static inline Event<int> onTimeOnline;
    PREFERENCE(OnlineRewardClaim, Ints, "OnlineRewardClaim", Zeros(6), emptyIsAbsent, padded)
    static void ResetOnlineReward();
    PREFERENCE(AdsDailyQuantity, std::shared_ptr<QuantityDailyAds>, "AdsDailyQuantity", nullptr)
    PREFERENCE(NumberAds, int, "NumberAds", 3)
    PREFERENCE(EnergyAds, int, "EnergyAds", 0)
    PREFERENCE(NumberAdsMatch, int, "numberAdsMatch", 4)
};
