#pragma once
#include "ui/Text.h"

// Coins and gems, kept current while they are shown.
class SquadListTopPanel : public Component {
public:
    void LoadData() { UpdateFinance(); }
    void UpdateFinance();

private:
    void OnEnable() override;
    void OnDisable() override;
    Ref<Text> tmpCoinBudget, tmpGemBudget;
    REFLECTED
};
