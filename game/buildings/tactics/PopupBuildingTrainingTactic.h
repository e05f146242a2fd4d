// The Training House's page: four slots, and for the chosen one what it trains, could train, or needs to open.
#pragma once
#include "ui/Text.h"

// The two questions of the page. They lie over the whole frame.
class PopupTrainingTacticCtrl : public Component {
public:
    static inline Ref<PopupTrainingTacticCtrl> instance;
    void ShowPopupConfirmProceed() { popupConfirmProceed->SetActive(true); }
    void ShowPopupStopTraining(const std::string& name);
    void Training();
    void StopTraining();

private:
    void OnCreate() override { instance = this; }
    void OnDisable() override { Close(); }
    void Close();

    Ref<Object> popupConfirmProceed, popupStopTraining;
    Ref<Text> txtNameStopTraining;
    REFLECTED
};

class PopupBuildingTrainingTactic : public Component {
public:
    static inline Ref<PopupBuildingTrainingTactic> Instance;
    void Refresh();  // stays on its slot
    void CLick(int slot);

    Ref<class PanelChooseTraining> panelChooseTraining;
    Ref<class PanelIsTraining> panelIsTraining;

private:
    void OnEnable() override;
    void SetDataSlot();
    void SetDataSLot(int idSlot);

    Ref<class TabStrip> listSlotItem;
    std::vector<Ref<Text>> txtSlot;
    std::vector<Ref<Object>> slotLock;
    Ref<Object> panelLockTraining;
    Ref<Text> txtLevelTraining;
    std::array<int, 6> listTactical{};
    REFLECTED
};
