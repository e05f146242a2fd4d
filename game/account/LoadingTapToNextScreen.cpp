/*
 * Shows a loading screen and starts two timers side by side: one opens the next screen after 2
 * seconds, the other takes the cover away after 6.
 */
#include "account/LoadingTapToNextScreen.h"

#include "motion/Animator.h"
#include "shell/screens/ScreenManager.h"

COMPONENT(LoadingTapToNextScreen, Component, FIELDS(loadingScreen, animatorLoading))

void LoadingTapToNextScreen::OnOpenLoadinScreen() {
    // A second call while the cover is up would start both timers again.
    if (loadingScreen->IsActive()) return;
    loadingScreen->SetActive(true);
    animatorLoading->Trigger("Active");
    DeactiveLoadingScreen();
    ShowNextScreen();
}

Routine LoadingTapToNextScreen::DeactiveLoadingScreen() {
    co_await Seconds{6};
    loadingScreen->SetActive(false);
}

Routine LoadingTapToNextScreen::ShowNextScreen() {
    co_await Seconds{2};
    ScreenManager::Instance->Show("NewHomeScreen");
}
