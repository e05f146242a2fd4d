/*
 * Describes one day's coin record, with income and spending in separate halves, and stores it
 * under a single key. The pointer to it is null until a record was stored, and adding then does
 * nothing.
 */
#pragma once
#include "storage/Preference.h"

// Coins earned and spent on one day, by source.
struct CashInComeModelTracking {
    int Campaign = 0, Exhibition = 0, DailyMatch = 0, DailyLogin = 0, StarPass = 0, AdsReward = 0, Login7Days = 0, Building = 0,
        StoreExchange = 0, WeeklyPack = 0, Mission = 0;
    RECORD(CashInComeModelTracking, Campaign, Exhibition, DailyMatch, DailyLogin, StarPass, AdsReward, Login7Days, Building, StoreExchange,
           WeeklyPack, Mission)
};
struct CashSpendModelTracking {
    int Transfer = 0, Training = 0, UpgradeBuilding = 0;
    RECORD(CashSpendModelTracking, Transfer, Training, UpgradeBuilding)
};
// Add doesn't compare DayInYear with today, so a new day needs a new record, or its coins go onto
// the old one. The leading :: reaches the types, whose names the members take over.
struct TrackingCurencyModel {
    int DayInYear = 0;
    ::CashInComeModelTracking CashInComeModelTracking;
    ::CashSpendModelTracking CashSpendModelTracking;
    RECORD(TrackingCurencyModel, DayInYear, CashInComeModelTracking, CashSpendModelTracking)
};

struct PlayerPrefTrackingCurrency {
    PREFERENCE(TrackingCurrency, std::shared_ptr<TrackingCurencyModel>, "TrackingCurrency", nullptr)
    // Add(&CashInComeModelTracking::Campaign, 500). Before the first day's record was begun nothing is counted.
    static void Add(int CashInComeModelTracking::*source, int coins);
    static void Add(int CashSpendModelTracking::*sink, int coins);
};
