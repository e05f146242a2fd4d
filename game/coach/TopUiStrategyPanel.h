// The coach's counters: what the open page spends, coins and bond. They read the wallet when they are told to.
#pragma once
#include "ui/Image.h"
#include "ui/Text.h"

class TopUiStrategyPanel : public Component {
public:
    void SetUiTacticBook();
    void SetUiTome();
    void UpdateUIBond();

private:
    void Show(std::string_view icon, int quantity);

    Ref<Image> iconImage;
    Ref<Text> quantityText, cashText, txtNumberBond;
    REFLECTED
};
