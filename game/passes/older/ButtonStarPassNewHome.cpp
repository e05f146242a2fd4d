/*
 * Reloads the hub if its screen is found, and puts the dot out either way.
 */
#include "passes/older/ButtonStarPassNewHome.h"

#include "shell/screens/ScreenManager.h"

COMPONENT(ButtonStarPassNewHome, Component, FIELDS(dot))

void ButtonStarPassNewHome::CheckDot() {
    if (const auto hub = ScreenManager::Instance->GetScreenByName("NewHomeScreen")) hub->Reload();
    dot->SetActive(false);
}
