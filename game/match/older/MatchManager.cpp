#include "match/older/MatchManager.h"

#include "match/MatchScreen.h"

COMPONENT(MatchManager, Component, )

void MatchManager::OnCreate() {
    const auto screen = Find<MatchScreen>();
    screen->quitToHome = true;
    screen->LeaveOutGamePlan();
}
