// The login calendar: its months, today's reward and the login points.
#pragma once
#include "shell/screens/BaseScreen.h"

class BottomUiTotalClaimDailyReward;
class HolderAllMonthDailyPanel;
class RightUiGenerateRewardDayPanel;

class DailyRewardScreen : public BaseScreen {
public:
    static inline Ref<DailyRewardScreen> Instance;

    void InitUi();  // nothing is shown while the day isn't known
    bool Reload() override;
    void OnUncovered() override {}  // the month that he looks at stays
    void OnClaimRewardDaily();
    void OnClaimPointReward(int milestone);
    void ShowInstruction();

private:
    void OnStart() override { InitUi(); }

    Ref<Object> calendar, instructionObject;
    Ref<HolderAllMonthDailyPanel> holderAllMonthDailyPanel;
    Ref<RightUiGenerateRewardDayPanel> rightUiGenerateRewardDayPanel;
    Ref<BottomUiTotalClaimDailyReward> bottomUiTotalClaimDailyReward;
    REFLECTED
};
