// The game plan: the deck's summary, the pitch, and the bench with the roles and the chemistry.
#pragma once
#include "gameplan/screen/GamePlanPanel.h"
#include "shell/screens/BaseScreen.h"

class GamePlanScreen : public BaseScreen {
public:
    static inline Ref<GamePlanScreen> Instance;
    Ref<GamePlanPanel> panelGamePlan;
    bool isReady = false;  // its panels have come in

    // Cards and buttons answer only then.
    bool IsFree() const { return isReady && !panelGamePlan->IsDragging(); }
    void SetPlayerAnimation();
    void Back() { Leave(false); }
    void BackToHome() { Leave(true); }

private:
    void OnCreate() override;
    void OnStart() override;
    void ShowAnim();  // the panels and the buttons come in
    void Leave(bool toHub);

    Ref<Object> objLeft, objRight, objPitch, objButtons;
    REFLECTED
};
