/*
 * Fills five lines from the same tables the agents draw with: tier 2 starts at 85, so its fourth
 * line shows 88 at 10 percent.
 */
#include "transfer/agents/PopupAgentProbability.h"

#include "base/Figures.h"
#include "shell/frames/CountBar.h"
#include "transfer/agents/AgentLogic.h"
#include "ui/Text.h"

COMPONENT(PopupAgentProbability, Component, FIELDS(tmpOVR, tmpChance, bars))

void PopupAgentProbability::SetDataPopupProbability(int idx) {
    if (idx < 0 || idx >= AgentLogic::tiers) return;
    for (int i = 0; i < std::ssize(AgentLogic::chances); i++) {
        tmpOVR.at(i)->SetText(AgentLogic::LowestRating(idx) + i);
        tmpChance.at(i)->SetText(Percent(AgentLogic::chances[i]));
        bars.at(i)->Set(AgentLogic::chances[i], 100);
    }
}
