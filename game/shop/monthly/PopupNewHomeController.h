#pragma once
#include "ui/Layout.h"

class PopupRewardMonthlyPass;

// Pays the monthly passes out, on the hub.
class PopupNewHomeController : public Component {
public:
    static inline Ref<PopupNewHomeController> Instance;
    void ShowNextReward();  // of the passes whose day isn't claimed; none: the popup goes

private:
    void ShowPopupRewardMonthlyPass(int type);
    void HidePopupRewardMonthlyPass();
    Template popup;
    Ref<PopupRewardMonthlyPass> popupRewardMonthlyPass;
    REFLECTED
};
