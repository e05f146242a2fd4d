#pragma once
#include "ui/Layout.h"

class PopupPlayerSeasonContain;
class PriceTag;

// The popups of the all-star screen.
class PopupTeamofTheSeasonCtrl : public Component {
public:
    static inline Ref<PopupTeamofTheSeasonCtrl> Instance;
    void ShowPanelContain(int chapter);
    void Refresh(int chapter);  // the whole team, if it is shown
    void ShowPanelConfirm(int gems);
    void ShowPanelNotEnough() { panelNotEnough->SetActive(true); }
    void CloseQuestions();
    void ShowPanelInforPlayer(int id);
    void GotoStore();

private:
    Ref<PopupPlayerSeasonContain> panelContain;
    Ref<Object> panelObjConfirm, panelNotEnough, details;
    Ref<PriceTag> btnBuy;
    Template panelInfoPopup;
    REFLECTED
};
