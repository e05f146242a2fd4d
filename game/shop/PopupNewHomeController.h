#pragma once
#include "base/Pending.h"
#include "scene/Component.h"

// Pays the monthly passes out, on the hub.
class PopupNewHomeController : public Component {
public:
    static inline Ref<PopupNewHomeController> Instance;
    void ShowPopupRewardMonthlyPass(int /*pass*/) { PENDING(void(), "monthly pass: the day's reward"); }
    void HidePopupRewardMonthlyPass() { PENDING(void(), "monthly pass: the day's reward"); }
    REFLECTED
};
