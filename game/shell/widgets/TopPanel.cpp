/*
 * Shows the stored coins and gems when asked to, and again at each finance event while it is
 * enabled.
 */
#include "shell/widgets/TopPanel.h"

#include "base/Numbers.h"
#include "state/session/EventHubs.h"
#include "state/wallet/FinancePreferConfig.h"

COMPONENT(TopPanel, Component, FIELDS(tmpCoinBuget, tmpGemBuget) HANDLERS(AddCoin, AddDiamond))

void TopPanel::OnEnable() {
    if (const auto& finance = FinanceEventManager::Instance) finance->OnChangeFinance.Add(*this, [this] { UpdateFinance(); });
}
void TopPanel::OnDisable() {
    // Matches the Add in OnEnable, so that a panel shown again listens once.
    if (const auto& finance = FinanceEventManager::Instance) finance->OnChangeFinance.Remove(*this);
}

void TopPanel::UpdateFinance() {
    tmpCoinBuget->SetText(" " + N0(FinancePreferConfig::LoadCoinBuget()));
    tmpGemBuget->SetText(" " + N0(FinancePreferConfig::LoadGemBudget()));
}

void TopPanel::AddCoin() {
    FinancePreferConfig::AddSubCoinBudget(999);
    // Called directly, so that the new amount shows even when no event manager exists.
    UpdateFinance();
}
void TopPanel::AddDiamond() {
    FinancePreferConfig::AddSubGemsBudget(999);
    UpdateFinance();
}
