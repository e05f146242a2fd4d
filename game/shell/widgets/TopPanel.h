#pragma once
#include "ui/Text.h"

// Coins and gems alone, for screens without the full bar.
class TopPanel : public Component {
public:
    void LoadData() { UpdateFinance(); }
    void UpdateFinance();

    // For developers.
    void AddCoin();
    void AddDiamond();

private:
    void OnEnable() override;
    void OnDisable() override;
    Ref<Text> tmpCoinBuget, tmpGemBuget;
    REFLECTED
};
