#pragma once
#include "media/Picture.h"
#include "ui/Button.h"

// The button of the rate-us popup, in its two looks.
class DownUiRatePopUp : public Component {
public:
    void SetUi(bool isEnabled);
    Ref<Button> rateButton;

private:
    REFLECTED
};

// Asks for a rating: five stars lead to the store, fewer to the fan page.
class RateUserManager : public Component {
public:
    void ActiveAnimRate(int stars);
    void GoToStoreByLink();
    void GoToFanpageByLink();
    void OnCloseRatePanel() { object().Destroy(); }
    void SetUnEnableRateState() { downUiRatePopup->SetUi(false); }

private:
    void OnStart() override { SetUnEnableRateState(); }
    void Thank();

    Ref<DownUiRatePopUp> downUiRatePopup;
    Ref<class Animator> animatorRate;
    Ref<Object> ratePanel, thanksPanel;
    REFLECTED
};
