/*
 * Switches the pages of the settings so that one shows at a time, and starts or stops the credits
 * with theirs. The display choices only move a mark.
 */
#include "shell/settings/SettingsController.h"

#include "shell/settings/Credit.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/Choices.h"

COMPONENT(SettingsController, Component, FIELDS(tabLeft, objSettings) HANDLERS(Selected))
COMPONENT(DisplayController, Component, FIELDS(effects, graphic) HANDLERS(SelectedEffects, SelectedGraphic))

void SettingsController::OnCreate() {
    // Hides every page first, since Selected hides just the one it leaves.
    HideAll();
    Selected(0);
}

void SettingsController::HideAll() {
    for (const auto& page : objSettings) page->SetActive(false);
}

void SettingsController::Selected(int index) {
    SoundMaster::SoundClick();
    objSettings.at(_selectedCurrent)->SetActive(false);
    // Must come before _selectedCurrent changes below. Choosing the credits again stops and
    // restarts them, so they begin from the bottom.
    if (_selectedCurrent == credits) Credit::Instance->status = Credit::Stopped;
    tabLeft->Select(_selectedCurrent = index);
    objSettings.at(index)->SetActive(true);
    if (index == credits) Credit::Instance->status = Credit::Restart;
}

void DisplayController::OnCreate() {
    SelectedEffects(1);
    SelectedGraphic(1);
}

void DisplayController::SelectedEffects(int index) {
    SoundMaster::SoundClick();
    Choices::Move(effects, _currentEffects, index);
}

void DisplayController::SelectedGraphic(int index) {
    SoundMaster::SoundClick();
    Choices::Move(graphic, _currentGraphic, index);
}
