#pragma once
#include "base/Pending.h"
#include "scene/Component.h"

// The login calendar of the month.
class DailyRewardDataManager : public Component {
public:
    static constexpr bool LivesOn = true;
    static inline Ref<DailyRewardDataManager> Instance;

    // Once the game clock has the server's time: which day it is, and what was claimed.
    void InitDataAfterLoadTime() { PENDING(void(), "login calendar"); }
    // Today's reward was claimed.
    bool StateRewardToday() { return PENDING(true, "login calendar: today's reward"); }

protected:
    void OnCreate() override;
    REFLECTED
};
