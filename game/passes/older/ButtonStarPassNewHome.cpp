#include "passes/older/ButtonStarPassNewHome.h"

#include "shell/hub/NewHomeScreen.h"

COMPONENT(ButtonStarPassNewHome, Component, FIELDS(dot))

void ButtonStarPassNewHome::CheckDot() {
    if (const auto& hub = NewHomeScreen::Instance) {
        hub->LoadTopUi();
        hub->CheckDotMisionNotClaim();
    }
    dot->SetActive(false);
}
