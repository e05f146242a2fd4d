// The older club screen. It holds the same panel as the onboarding, and prepares the whole new game itself.
#pragma once
#include "shell/screens/BaseScreen.h"

class SelectTeamMidPanel;

class SelectTeamScreen : public BaseScreen {
public:
    static inline Ref<SelectTeamScreen> Instance;
    void SelectNewTeam();
    void SwapNewTeam();
    static void CalculatorAllTeam();  // stores the strength of every campaign club
    void Back();
    void GotoHome();

private:
    void OnCreate() override;
    void OnUpdate() override;

    Ref<SelectTeamMidPanel> panel;
    Ref<Object> btnSelect, btnBackToHome, btnBack;
    REFLECTED
};
