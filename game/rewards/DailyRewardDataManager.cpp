/*
 * Hooks the calendar's set-up to the first clock synchronisation, not to creation.
 */
#include "rewards/DailyRewardDataManager.h"

#include "state/clock/ClockEvents.h"

COMPONENT(DailyRewardDataManager, Component, )

void DailyRewardDataManager::OnCreate() {
    ClockEvents::OnFirstSynchronised.Add(*this, [this] { InitDataAfterLoadTime(); });
}
