/*
 * Runs the three initialisations once the clock is synchronised for the first time.
 */
#include "scouting/GachaDataManager.h"

#include "state/clock/ClockEvents.h"

COMPONENT(GachaDataManager, Component, )

void GachaDataManager::OnCreate() {
    ClockEvents::OnFirstSynchronised.Add(*this, [this] { InitOnStartGame(); });
}
