/*
 * Hides first and shows afterwards, so a screen named in both lists ends up shown. ScreenOf turns
 * an entry into a screen's name; the derived class replaces only that step.
 */
#include "shell/older/ShowHideScreens.h"

#include "shell/screens/ScreenManager.h"

COMPONENT(ShowHideScreensByPrefab, Component, OPTIONAL(hideAll, hideScreens, showScreens))
COMPONENT(ShowHideScreensOfType, ShowHideScreensByPrefab)

void ShowHideScreensByPrefab::OnTap(const Touch&) {
    ScreenManager& screens = *ScreenManager::Instance;
    // With hideAll set, hideScreens isn't read.
    if (hideAll)
        screens.HideAll();
    else
        for (const std::string& entry : hideScreens) screens.Hide(ScreenOf(entry));
    for (const std::string& entry : showScreens) screens.Show(ScreenOf(entry));
}

std::string ShowHideScreensOfType::ScreenOf(const std::string& entry) const { return ScreenManager::Instance->GetScreenByType(entry); }
