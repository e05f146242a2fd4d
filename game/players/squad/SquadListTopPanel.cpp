/*
 * Writes the coins and gems, and does so again whenever the finance hub reports a change while the
 * panel is enabled. Enabling merely subscribes, so the first numbers come from LoadData or the
 * next change.
 */
#include "players/squad/SquadListTopPanel.h"

#include "base/Numbers.h"
#include "state/session/EventHubs.h"
#include "state/wallet/FinancePreferConfig.h"

COMPONENT(SquadListTopPanel, Component, FIELDS(tmpCoinBudget, tmpGemBudget))

void SquadListTopPanel::OnEnable() {
    if (const auto& hub = FinanceEventManager::Instance) hub->OnChangeFinance.Add(*this, [this] { UpdateFinance(); });
}
void SquadListTopPanel::OnDisable() {
    if (const auto& hub = FinanceEventManager::Instance) hub->OnChangeFinance.Remove(*this);
}

void SquadListTopPanel::UpdateFinance() {
    tmpCoinBudget->SetText(" " + N0(FinancePreferConfig::LoadCoinBuget()));
    tmpGemBudget->SetText(" " + N0(FinancePreferConfig::LoadGemBudget()));
}
