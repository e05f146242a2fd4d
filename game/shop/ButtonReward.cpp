#include "shop/ButtonReward.h"

#include "base/Pending.h"
#include "shell/screens/ScreenManager.h"
#include "state/preferences/RewardPreferences.h"

COMPONENT(ButtonReward, Component, FIELDS(dot) HANDLERS(OnOpen))

bool ButtonReward::HasReward() {
    const auto left = RewardPreferences::GetAdsDailyQuantity();
    return left && left->Quantity > 0 && (left->Home > 0 || left->Gold > 0 || left->RecoveryEnergy > 0);
}

void ButtonReward::OnOpen() { PENDING(ScreenManager::Instance->ShowScreen("FreeRewardScreen"), "rewards from advertisements"); }
