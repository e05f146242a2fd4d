#pragma once
#include "shell/screens/BaseScreen.h"

// The onboarding: names, club and captain of a new player.
class NewScreenGetInformation : public BaseScreen {
public:
    void OnShow() override;

private:
    // Takes a club under its own name.
    void TakeDefaults();
    REFLECTED
};
