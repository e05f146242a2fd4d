// A club that may go to the market, and what a deal there can change.
#pragma once
#include "shell/screens/ScreenManager.h"
#include "state/clock/CustomTimeManager.h"
#include "state/preferences/MarketPreferences.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/wallet/FinancePreferConfig.h"
#include "tests/fixtures/Holdings.h"
#include "tests/fixtures/OnTheHub.h"
#include "transfer/scouting/ScoutRunLogic.h"

inline void SetPurse(int coins, int gems) {
    FinancePreferConfig::SetCoinBudget(coins, false);
    FinancePreferConfig::SetGemBudget(gems, false);
}

// At about 11 o'clock, with a full purse.
inline void StartForTheMarket(bool knowsIt = true) {
    Clock::SetZone("+00:00");
    // Zone and time are set before the hub starts, so that it comes up at this hour; with the zone
    // at +00:00, local time and UTC agree.
    Clock::Set(DateTime(2024, 5, 1, 11, 0, 0, DateTime::Kind::Utc));
    StartOnTheHub();
    TutorialModelData steps = TutorialPlayerPrefef::GetTutorialData();
    steps.Transfer_1 = 2;
    TutorialPlayerPrefef::SaveTutorialData(steps);
    ProfilePreferences::SetCountTransferTut(knowsIt);
    // Comes after the hub has started, so nothing that happens during the start can alter these
    // amounts.
    SetPurse(2'000'000, 5000);
}

inline Ref<Object> OpenMarket() {
    const auto screen = ScreenManager::Instance->Show("TransferMarketScreen");
    Pass(0.5);
    return screen->object();
}

// One step covers the whole gap, however long it is. The moment has to lie ahead of the current
// time, or the step would be negative.
inline void SleepUntil(DateTime moment) { Frame::Step((moment - CustomTimeManager::GetCurrentTime()).TotalSeconds()); }

inline const ScoutConditions anyDefender{{2, 14, 9, 1}};
