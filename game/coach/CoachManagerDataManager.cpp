#include "coach/CoachManagerDataManager.h"

#include "state/clock/ClockEvents.h"

COMPONENT(CoachManagerDataManager, Component, )

void CoachManagerDataManager::OnCreate() {
    ClockEvents::OnFirstSynchronised.Add(*this, [this] { InitDataManager(); });
}
