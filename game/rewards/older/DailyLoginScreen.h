// The fifteen-day calendar.
#pragma once
#include "shell/screens/BaseScreen.h"
#include "ui/Layout.h"

// Declares the fifteen-day screen and the panel that does its work: LoadData settles the cycle and
// draws, and both claims end in a redraw.
class AnimClaimCoins;
class ButtonSwitch;
class DailyItem;

class DailyLoginScreen : public BaseScreen {
public:
    static inline Ref<DailyLoginScreen> Instance;
    REFLECTED
};

class DailyPanel : public Component {
public:
    static inline Ref<DailyPanel> Instance;

    void LoadData();
    void ClickDay(int day);  // claims an open day, and explains the reward of another
    void ClaimAll();

private:
    void OnStart() override;
    void ShowDays();

    Template pbDay;
    Ref<Object> days, objTarget;
    // The index is the day, from 0, as in the reward tables.
    std::vector<Ref<DailyItem>> listDailyItem;
    Ref<ButtonSwitch> btnClaim;
    Ref<AnimClaimCoins> objClaimCoins;
    REFLECTED
};
