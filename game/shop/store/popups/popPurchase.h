#pragma once
#include "rewards/shown/RewardCells.h"
#include "shop/offers/ExpPacks.h"
#include "shop/price/IButtonToFinanceImpl.h"
#include "ui/Text.h"

// A pack of training experience, and the choice of what to pay it with.
class popPurchase : public Component {
public:
    void Show(const ExpPack& pack);

private:
    Ref<Text> txtTitle;
    Ref<RewardCells> contents;
    Ref<IButtonToFinanceImpl> btnCoin, btnGem;
    REFLECTED
};
