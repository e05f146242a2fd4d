#pragma once
#include "shell/BaseScreen.h"

// The onboarding: names, club and captain of a new player.
class NewScreenGetInformation : public BaseScreen {
public:
    void OnShow() override;

private:
    // The club that the choice of a club begins with, under its own name.
    void TakeDefaults();
    REFLECTED
};
