// The screen of the seven-day event. It needs the game's clock: before that is synchronised it stays empty.
#pragma once
#include "shell/screens/BaseScreen.h"
#include "ui/Text.h"

class ButtonSwitch;
class Reward7DayInitItem;
class Reward7DaysInitButtonPoint;

class Reward7DaysController : public BaseScreen {
public:
    static inline Ref<Reward7DaysController> Instance;

    void OnLoadReward();
    bool Reload() override;
    void OnUncovered() override {}  // the chosen day stays
    void OnClickPointEvent(int index);
    void OnClaim();  // the chosen reward; or a notice says why not

private:
    void OnStart() override;
    void Choose(int index);

    Ref<Object> event;
    Ref<Reward7DayInitItem> reward7DayInitItem;
    Ref<Reward7DaysInitButtonPoint> reward7DaysInitButtonPoint;
    Ref<ButtonSwitch> claimButton;
    Ref<Text> dayText;
    Ref<class Countdown> timeRemainText;
    int chosen = 0;
    REFLECTED
};

// Lets its object sink and rise for good.
class PlayerMoving7DaysEvent : public Component {
    void OnStart() override;
    float moveDistance = 50, duration = 1;
    REFLECTED
};
