/*
 * Registers the seven-day panel, whose loading is still marked as pending.
 */
#include "rewards/Reward7DaysController.h"

#include "base/Pending.h"
#include "shell/screens/ScreenManager.h"

COMPONENT(Reward7DaysController, Component)

void Reward7DaysController::OnLoadReward() { PENDING(ScreenManager::Instance->ShowScreen("Reward7DaysScreen"), "seven-day login event"); }
