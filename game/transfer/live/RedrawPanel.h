// The two ways to a new live list before its time: an advertisement, or gems.
#pragma once
#include "scene/Routine.h"

class RedrawPanel : public Component {
public:
    void OnClickResetByAdsButton();
    void OnClickResetByGoldButton();
    void SetQuantityAdsText();  // other features show advertisements too

private:
    void OnCreate() override;
    void OnEnable() override { SetQuantityAdsText(); }
    void OnDisable() override { waiting->SetActive(false); }
    void ShowRedrawn();
    Routine OnWaitingScout();

    Ref<class Text> quantityAdsRemainText, quantityTurnResetText, resetByAdsText, costResetText;
    Ref<Object> hideAdsResetObject, hideGoldResetObject, waiting;
    REFLECTED
};
