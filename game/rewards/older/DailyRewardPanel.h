// The popup of the seven-slot run. It closes by itself after the claim.
#pragma once
#include "ui/Button.h"
#include "ui/Layout.h"

class AnimClaimCoins;
class DailyItem;

class DailyRewardPanel : public Component {
public:
    static inline Ref<DailyRewardPanel> Instance;

    void CheckDailyReward();
    void GetDailyReward();
    void Completed();

private:
    void OnCreate() override;
    void OnEnable() override { CheckDailyReward(); }

    Template pbDay;
    Ref<Object> days, target;
    std::vector<Ref<DailyItem>> ltDays;
    Ref<Button> btnGetDailyReward;
    Ref<AnimClaimCoins> anim;
    Event<> onCompleted;  // the layout's: closes it
    REFLECTED
};
