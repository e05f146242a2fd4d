/*
 * Opens the screen, hands the bundle to the PackCardRewardMgr on it and notes that there is one;
 * shown any other way, the screen hides itself.
 */
#include "shop/reveal/OpenCardBattlePassScreen.h"

#include "shell/screens/ScreenManager.h"
#include "shop/reveal/PackCardRewardMgr.h"

COMPONENT(OpenCardBattlePassScreen, RevealScreen, HANDLERS(ClickContinued))

Ref<OpenCardBattlePassScreen> OpenCardBattlePassScreen::Open(const Reward& reward) {
    const auto screen = ScreenManager::Instance->Show("OpenCardBattlePassScreen")->Find<OpenCardBattlePassScreen>();
    screen->Find<PackCardRewardMgr>()->Begin(reward);
    // OnShow reads this, and so has to run after it.
    screen->hasBundle = true;
    return screen;
}

// Without a bundle nothing would ever lead out of it.
void OpenCardBattlePassScreen::OnShow() {
    if (!hasBundle) HideScreen();
}
