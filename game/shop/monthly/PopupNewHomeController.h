#pragma once
#include "ui/Layout.h"

class PopupRewardMonthlyPass;

// Pays the monthly passes out, on the hub.
class PopupNewHomeController : public Component {
public:
    static inline Ref<PopupNewHomeController> Instance;
    void ShowPopupRewardMonthlyPass(int type);
    void HidePopupRewardMonthlyPass();

private:
    Template popup;
    Ref<PopupRewardMonthlyPass> popupRewardMonthlyPass;
    REFLECTED
};
