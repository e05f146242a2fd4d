// Sells the levels of a star pass for gems. It starts at as many as the user can pay.
#pragma once
#include "state/wallet/Purchase.h"
#include "ui/Text.h"

class ExchangeGoldToExpStarPassPanel : public Component {
public:
    void OnOpenPanel(int currentLevel, std::function<Purchase(int levels)> buyLevels);
    void CloseUnlessAt(int currentLevel);  // another season may have begun

private:
    void OnValueSliderChange(int levels);
    void OnClickConfirmButton();

    Ref<class ExchangePanel> exchange;
    Ref<Text> currentLevelText, targetLevelText, currentLevelExchangeText;
    std::function<Purchase(int)> buy;
    int level = 0;
    REFLECTED
};
