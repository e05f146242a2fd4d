#pragma once
#include "rewards/shown/RewardCells.h"
#include "shell/widgets/ButtonSwitch.h"
#include "shop/price/IButtonToFinanceImpl.h"
#include "shop/store/panels/StorePanel.h"

// The store's tab of the two monthly passes: each shows its price until it is taken, and from then on the day's claim.
class PanelMonthlyPassStore : public StorePanel {
public:
    void Refresh() override;
    void ClickClaimSilver() { Claim(1); }
    void CLickClaimGolden() { Claim(2); }

private:
    void Claim(int type);
    // Silver first.
    std::vector<Ref<RewardCells>> bonusCells, dailyCells;
    std::vector<Ref<IButtonToFinanceImpl>> listBtnTake;
    std::vector<Ref<ButtonSwitch>> listBtnClaim;
    REFLECTED
};
