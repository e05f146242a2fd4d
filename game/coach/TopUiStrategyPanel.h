// The coach's counters: what the open page spends, coins and bond. They read the wallet when they are told to.
#pragma once
#include "ui/Image.h"
#include "ui/Text.h"

class TopUiStrategyPanel : public Component {
public:
    void SetUiTacticBook() { Count(false); }
    void SetUiTome() { Count(true); }
    void Refresh() { Count(countsTomes); }
    void UpdateUIBond();

private:
    void Count(bool tomes);

    bool countsTomes = false;
    Ref<Image> iconImage;
    Ref<Text> quantityText, cashText, txtNumberBond;
    REFLECTED
};
