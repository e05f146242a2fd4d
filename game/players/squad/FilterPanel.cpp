/*
 * Turns a pick in the drop-down into a click sound and a request to sort: a nonzero isCompare
 * sends it to the players to compare with, zero to the squad list, while the training handler
 * ignores that flag.
 */
#include "players/squad/FilterPanel.h"

#include "players/details/ComparePlayerPanel.h"
#include "players/squad/SquadListScreen.h"
#include "shell/sound/SoundMaster.h"
#include "training/PopupTraining.h"

COMPONENT(FilterPanel, Component, OPTIONAL(isCompare) HANDLERS(SelectedFilter, SelectedFilterForTraining))

void FilterPanel::SelectedFilter(int opinion) {
    SoundMaster::SoundClick();
    if (isCompare != 0)
        ComparePlayerPanel::Instance->FillPlayerCompare(opinion);
    else
        SquadListScreen::Instance->LoadData(opinion);
}

void FilterPanel::SelectedFilterForTraining(int opinion) {
    SoundMaster::SoundClick();
    PopupTraining::SortPlayers(opinion);
}
