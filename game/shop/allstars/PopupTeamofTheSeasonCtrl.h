#pragma once
#include "ui/Layout.h"

class PopupPlayerSeasonContain;

// The popups of the all-star screen.
class PopupTeamofTheSeasonCtrl : public Component {
public:
    static inline Ref<PopupTeamofTheSeasonCtrl> Instance;
    void ShowPanelContain(int chapter);
    void Refresh(int chapter);  // the whole team, if it is shown
    void ShowPanelInforPlayer(int id);

private:
    Ref<PopupPlayerSeasonContain> panelContain;
    Ref<Object> details;
    Template panelInfoPopup;
    REFLECTED
};
