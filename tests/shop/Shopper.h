/*
 * Puts a shop test on the hub at a fixed time and sets balances to exact amounts.
 */
#pragma once
#include "tests/fixtures/Claims.h"
#include "tests/fixtures/OnTheHub.h"

inline const DateTime shopDay(2024, 5, 1, 10, 0, 0, DateTime::Kind::Utc);  // a Wednesday

inline void OpenShop() {
    WakeAt(shopDay);
    StartOnTheHub();
}

inline void Hold(RewardKind kind, int amount) {
    // Holding 100 and asking for 30 adds -70.
    Wallet::Add(kind, amount - Wallet::Held(kind));
    Wallet::TellTopBars();
}
