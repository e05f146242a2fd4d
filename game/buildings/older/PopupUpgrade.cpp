/*
 * Starts the plain upgrade and hands it a callback that books the price, read beforehand, as coins
 * spent on buildings.
 */
#include "buildings/older/PopupUpgrade.h"

#include "state/wallet/PlayerPrefTrackingCurrency.h"

COMPONENT(PopupUpgrade, PopuBuildingUpgrade)

BuildingLogic::Refusal PopupUpgrade::Start(int id) {
    const int coins = BuildingLogic::PriceOf(id).amount;
    return BuildingLogic::StartPlainly(id, [coins] { PlayerPrefTrackingCurrency::Add(&CashSpendModelTracking::UpgradeBuilding, coins); });
}
