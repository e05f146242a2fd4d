#include "shell/start/SplashScreen.h"

#include "shell/screens/ScreenManager.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/session/LocalCachingHome.h"

COMPONENT(SplashScreen, BaseScreen)

void SplashScreen::OnCreate() {
    ScreenManager::onScreenShow.Add(*this, [this](BaseScreen&) { OnScreensChanged(); });
}

void SplashScreen::OnScreensChanged() {
    ScreenManager::onScreenShow.Remove(*this);
    const bool isNew = !Preferences::Has("TutorialHomeIdx") && ProfilePreferences::IsFirstTime() <= 2;
    // A deck that can't be mended must not keep the player from the hub, where he can make another.
    if (!isNew) Guard("deck", [] { LocalCachingHome::Instance->PrepareData(); });
    ScreenManager::Instance->Hide(*this);
    ScreenManager::Instance->Show(isNew ? "NewScreenGetInformation" : "NewHomeScreen");
}
