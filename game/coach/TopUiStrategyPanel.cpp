#include "coach/TopUiStrategyPanel.h"

#include "base/Numbers.h"
#include "state/wallet/FinancePreferConfig.h"

COMPONENT(TopUiStrategyPanel, Component, FIELDS(iconImage, quantityText, cashText, txtNumberBond))

void TopUiStrategyPanel::SetUiTacticBook() { Show("icons/tactic-book", FinancePreferConfig::GetTacticBook()); }
void TopUiStrategyPanel::SetUiTome() { Show("icons/tome", FinancePreferConfig::GetTome()); }
void TopUiStrategyPanel::UpdateUIBond() { txtNumberBond->SetText(N0(FinancePreferConfig::GetBondChemistry())); }

void TopUiStrategyPanel::Show(std::string_view icon, int quantity) {
    iconImage->SetPicture(icon);
    quantityText->SetText(N0(quantity));
    cashText->SetText(N0(FinancePreferConfig::LoadCoinBuget()));
    UpdateUIBond();
}
