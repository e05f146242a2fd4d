// Offers to fill the energy up for an advertisement.
//
//     const auto popup = watchAdsPrefab.Make<RecoveryPopup>(&object());   // src="shop/ads/RecoveryPopup"
//     popup->SetUi();
//     popup->closeEvent = [this] { CloseCurrentPopup(); };
#pragma once
#include "ui/Text.h"

class RecoveryPopup : public Component {
public:
    void SetUi();
    void ShowAds();
    void ClickClose();

    std::function<void()> closeEvent;                     // without one it removes itself
    std::function<void(const std::string&)> noAdsRemain;  // shows a notice; without one it shows its own

private:
    void Notify(const std::string& key);
    Ref<Text> remainAdsText;
    Ref<class ButtonSwitch> btnWatch;
    REFLECTED
};
