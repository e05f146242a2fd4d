// A started game whose club is open, and a clock that a test moves.
#pragma once
#include "buildings/BuildingScreen.h"
#include "shell/screens/ScreenManager.h"
#include "state/clock/CustomTimeManager.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/wallet/FinancePreferConfig.h"
#include "state/wallet/Wallet.h"
#include "tests/fixtures/OnTheHub.h"

inline void StartWithClub(int coins, int clubStep = 3) {
    StartOnTheHub();
    TutorialModelData steps = TutorialPlayerPrefef::GetTutorialData();
    steps.ClubStep_1 = clubStep;
    TutorialPlayerPrefef::SaveTutorialData(steps);
    ProfilePreferences::StorePlayerLevel({25, 0});  // the game plan has every tactic
    FinancePreferConfig::StoreCoins(coins);
    Wallet::TellTopBars();
}

inline void OpenGround() {
    ScreenManager::Instance->Show("BuildingScreen");
    Pass(0.6);
}

// The game is closed or asleep for so long, and then asks the server again. A negative time sets the clock back.
inline void ComeBackAfter(double seconds) {
    Clock::Set(DateTime::UtcNow().AddSeconds(seconds));
    CustomTimeManager::Instance->UpdateServerTime();
    Pass(0.1);
}
