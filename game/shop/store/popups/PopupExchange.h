#pragma once
#include "shop/offers/ItemExchange.h"
#include "ui/Button.h"
#include "ui/Text.h"

// Asks before gems are turned into coins.
class PopupExchange : public Component {
public:
    void Show(const ItemExchange& item);
    void AddCash();

private:
    Ref<Text> txtPrice, txtCash;
    Ref<Button> imgButton;
    Ref<Object> notEnough;
    Offer offer;
    REFLECTED
};
