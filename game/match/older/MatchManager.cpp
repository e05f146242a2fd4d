/*
 * Has the match pages quit to home and drop the game plan.
 */
#include "match/older/MatchManager.h"

#include "match/MatchScreen.h"

COMPONENT(MatchManager, BaseScreen, FIELDS(pages))

void MatchManager::OnEnable() {
    pages->quitToHome = true;
    pages->LeaveOutGamePlan();
}
