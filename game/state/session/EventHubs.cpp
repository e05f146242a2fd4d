/*
 * Registers the hubs and passes match scores to listeners, leaving out the log line too when
 * nobody listens.
 */
#include "state/session/EventHubs.h"

#include "base/Log.h"

COMPONENT(FinanceEventManager, Component)
COMPONENT(TeamEventManager, Component)
COMPONENT(MatchEventManager, Component)
COMPONENT(TeamInfoEvenManager, Component)

void MatchEventManager::ScoreUpdate(const ScoreMatch& score) {
    if (OnScoreRecorded.IsEmpty()) return;
    Log::Info("Event Score Match");
    OnScoreRecorded.Raise(score);
}
