#pragma once
#include "rewards/shown/RewardCells.h"
#include "shell/frames/PriceTag.h"
#include "shop/offers/WeeklyAndMonthly.h"

// Shows a pack of the week or the month once more, and buys it.
class PurchaseWeeklyMonthlyPopUp : public Component {
public:
    void SetUi(WeeklyAndMonthly::List type, int index);
    void OnPurchase();

private:
    Ref<Text> namePackText;
    Ref<RewardCells> contents;
    Ref<PriceTag> purchaseButton;
    WeeklyAndMonthly::List _type = WeeklyAndMonthly::Weekly;
    int _index = 0;
    REFLECTED
};
