#pragma once
#include "ui/Image.h"
#include "ui/Text.h"

// Asks how many matches to skip, and shows what is left of the energy then.
class SkipConfirmationPopup : public Component {
public:
    std::function<void()> closeEvent, confirmEvent;
    std::function<void(const std::string& key)> NoticeEvent;

    void SetUi(int energyOfOne);
    int GetTotalQuick() const { return EnergyLeft(_maxTotalQuick) < 0 ? -1 : _maxTotalQuick; }  // -1: the energy doesn't cover them
    void OnPlus();
    void OnMinus();
    void OnClose();
    void OnConfirm();

private:
    void OnUpdate() override { SetUiOnChange(); }  // the energy comes back while he thinks
    void Choose(int matches, bool isAllowed, const char* refusal);
    void SetUiOnChange();
    int EnergyLeft(int matches) const;

    Ref<Text> numberMatchQuickText, quantityEnergyUseText, remainEnergyText;
    Ref<Object> notEnoughEnergyNoticeObject;
    Ref<Image> currentEnergyImage, remainEnergyImage;
    int _maxTotalQuick = 1, cost = 0;
    REFLECTED
};
