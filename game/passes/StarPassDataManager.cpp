#include "passes/StarPassDataManager.h"

#include "state/clock/ClockEvents.h"

COMPONENT(StarPassDataManager, Component, FIELDS(dateChecker))

void StarPassDataManager::OnCreate() {
    ClockEvents::OnFirstSynchronised.Add(*this, [this] {
        InitDataOnStart();
        CalculateDataSummary();
    });
    ClockEvents::OnNewDay.Add(*this, [this] { dateChecker->CheckNewDay(); });
}
