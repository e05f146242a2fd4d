#pragma once
#include "storage/Preference.h"

// The wallet. Nothing here asks whether the user can afford it; callers do.
struct FinancePreferConfig {
    // Coins and gems. The operations that add and subtract tell the top bars; spending counts for missions.
    PREFERENCE_AS(Coins, LoadCoinBuget, StoreCoins, int, "Football_Coin", 1)
    PREFERENCE_AS(Gems, LoadGemBudget, StoreGems, int, "Football_Gem", 1)
    static void SetCoinBudget(int value, bool isUpdateMission);
    static void SetGemBudget(int value, bool isUpdateMission);
    static void AddSubCoinBudget(int value);
    static void AddSubGemsBudget(int value);  // gems spent this way count for no mission
    static void SubtractCoinBudget(int value);
    static void SubtractGemsBudget(int value);
    static void AddSubCoinBudget2(int value);  // tells nobody
    static void AddSubGemsBudget2(int value);
    static void SetNewData();

    // Contract tickets.
    PREFERENCE(StandardContact, int, "StandardContact", 0)
    PREFERENCE(SilverContact, int, "SilverContact", 0)
    PREFERENCE_AS(GoldContact, GetGoldContact, StoreGoldContact, int, "GoldContact", 0)
    static void SetGoldContact(int value);  // those spent count for a daily mission
    PREFERENCE(PlatinumContact, int, "PlatinumContact", 0)

    PREFERENCE(Tome, int, "Tome", 0)
    PREFERENCE(TacticBook, int, "TacticBook", 0)
    PREFERENCE(Prestige, int, "Prestige", 0)
    PREFERENCE(WinterPoint, int, "WinterPoint", 0)
    PREFERENCE(WinterExchange, int, "WinterExchange", 0)
    PREFERENCE(BondChemistry, int, "BondChemistry", 0)

    // What a player of this rating costs: 0 or an empty text outside the table.
    static int GetIntPricePlayerByOvr(int ovr);
    static std::string GetPricePlayerByOvr(int ovr);
    static std::string GetPricePlayerByOvrForNegotiate(int ovr);
    // What he is worth: whoever was trained beyond the table counts as the best in it.
    static int GetPriceIntPlayerByOvr(int ovr);
};
