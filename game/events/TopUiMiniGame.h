// Fills a <WinterBar>: the event's two currencies, and the advertisements left today.
#pragma once
#include "ui/Text.h"

class TopUiMiniGame : public Component {
public:
    void SetUi();

private:
    Ref<Text> winterPointText, winterExchangeText, quantityAdsRemainText;
    REFLECTED
};
