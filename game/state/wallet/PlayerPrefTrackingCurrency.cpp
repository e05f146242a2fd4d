/*
 * Adds coins to one counter of the stored day's record. Both overloads name a half of the record
 * and a counter in it, and one template loads, adds and saves.
 */
#include "state/wallet/PlayerPrefTrackingCurrency.h"

template <class Side>
static void AddTo(Side TrackingCurencyModel::*side, int Side::*member, int coins) {
    const auto day = PlayerPrefTrackingCurrency::GetTrackingCurrency();
    if (!day) return;
    (*day).*side.*member += coins;
    PlayerPrefTrackingCurrency::SetTrackingCurrency(day);
}

void PlayerPrefTrackingCurrency::Add(int CashInComeModelTracking::*source, int coins) {
    AddTo(&TrackingCurencyModel::CashInComeModelTracking, source, coins);
}

void PlayerPrefTrackingCurrency::Add(int CashSpendModelTracking::*sink, int coins) {
    AddTo(&TrackingCurencyModel::CashSpendModelTracking, sink, coins);
}
