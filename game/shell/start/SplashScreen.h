#pragma once
#include "shell/screens/BaseScreen.h"

// The first screen of the game's scene: sends a new player to the onboarding and everybody else to the hub.
class SplashScreen : public BaseScreen {
protected:
    void OnCreate() override;

private:
    void OnScreensChanged();
    REFLECTED
};
