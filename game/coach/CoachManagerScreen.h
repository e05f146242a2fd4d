// The host of the chemistry screens: the tabs of the coach manager, of which only chemistry is built, and what opens over them.
#pragma once
#include "shell/screens/BaseScreen.h"
#include "shell/widgets/PopupAnimCS.h"
#include "ui/Layout.h"

class CoachManagerScreen : public BaseScreen {
public:
    static inline Ref<CoachManagerScreen> Instance;

    void OnOpenScreen(int index, int typeChemistry);
    void OnOpenChemistryPanel(int type, int id, int index);
    void SetTopUiBond();
    void Back();

    Ref<PopupAnimCS> popupAnimCs;  // for notices

private:
    void OnStart() override;
    Ref<Object> prepareHolder, upgradeHolder;
    Template chemistryPanel, chemistryManagement;
    Ref<Text> txtBond;
    REFLECTED
};
