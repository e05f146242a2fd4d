/*
 * Answers whether the hub still has an advertisement to offer, and handles the press of its
 * button.
 */
#include "shop/ButtonReward.h"

#include "base/Pending.h"
#include "shell/screens/ScreenManager.h"
#include "state/wallet/AdQuotas.h"

COMPONENT(ButtonReward, Component, FIELDS(dot) HANDLERS(OnOpen))

bool ButtonReward::HasReward() {
    // One quota that still allows is enough; the later ones are then not asked.
    return AdQuotas::Allow(&QuantityDailyAds::Home) || AdQuotas::Allow(&QuantityDailyAds::Gold) ||
           AdQuotas::Allow(&QuantityDailyAds::RecoveryEnergy);
}

void ButtonReward::OnOpen() { PENDING(ScreenManager::Instance->ShowScreen("FreeRewardScreen"), "rewards from advertisements"); }
