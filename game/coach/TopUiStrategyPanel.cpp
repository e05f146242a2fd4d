/*
 * Writes the wallet's tactic books or tomes, its coins and its bond into the counters, and
 * remembers which of the two was counted so that Refresh can repeat the choice.
 */
#include "coach/TopUiStrategyPanel.h"

#include "base/Numbers.h"
#include "state/wallet/FinancePreferConfig.h"

COMPONENT(TopUiStrategyPanel, Component, FIELDS(iconImage, quantityText, cashText, txtNumberBond))

void TopUiStrategyPanel::UpdateUIBond() { txtNumberBond->SetText(N0(FinancePreferConfig::GetBondChemistry())); }

void TopUiStrategyPanel::Count(bool tomes) {
    countsTomes = tomes;
    iconImage->SetPicture(tomes ? "icons/tome" : "icons/tactic-book");
    quantityText->SetText(N0(tomes ? FinancePreferConfig::GetTome() : FinancePreferConfig::GetTacticBook()));
    cashText->SetText(N0(FinancePreferConfig::LoadCoinBuget()));
    UpdateUIBond();
}
