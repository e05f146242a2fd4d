#pragma once
#include "base/Pending.h"
#include "scene/Component.h"

// What the scouting draws know: who can be drawn, tickets used, recent draws.
class GachaDataManager : public Component {
public:
    static constexpr bool LivesOn = true;
    static inline Ref<GachaDataManager> Instance;

    void InitOnStartGame() {
        InitTotalContactUsed();
        InitHistoryGacha();
        InitListPlayerUse();
    }
    void InitListPlayerUse() { PENDING(void(), "scouting: players to draw"); }
    void InitTotalContactUsed() { PENDING(void(), "scouting: tickets used"); }
    void InitHistoryGacha() { PENDING(void(), "scouting: recent draws"); }

protected:
    void OnCreate() override;
    REFLECTED
};
