#include "players/squad/FilterPanel.h"

#include "players/details/ComparePlayerPanel.h"
#include "players/squad/SquadListScreen.h"
#include "shell/sound/SoundMaster.h"
#include "training/PopupTraining.h"

COMPONENT(FilterPanel, Component,
          FIELDS(tmpFilter, listFilter, closeFilter, isOpen, tmpListFilters) OPTIONAL(isUpper, pos, isCompare)
              HANDLERS(OpenFilter, CloseFilter, SelectedFilter, SelectedFilterForTraining))

void FilterPanel::OnCreate() { tmpFilter->SetText(tmpListFilters.at(0)->GetText()); }

void FilterPanel::OpenFilter() {
    SoundMaster::SoundClick(3);
    closeFilter->SetActive(true);
    Tween::Move(listFilter, {0, 0}, 0.5);
    isOpen->rect.SetRotation(0);
}

void FilterPanel::CloseFilter() {
    Tween::Move(listFilter, {0, static_cast<float>(pos * isUpper)}, 0.5);
    isOpen->rect.SetRotation(180);
    closeFilter->SetActive(false);
}

void FilterPanel::Choose(int opinion) {
    SoundMaster::SoundClick(3);
    tmpFilter->SetText(tmpListFilters.at(static_cast<std::size_t>(opinion))->GetText());
    CloseFilter();
}

void FilterPanel::SelectedFilter(int opinion) {
    Choose(opinion);
    if (isCompare != 0)
        ComparePlayerPanel::Instance->FillPlayerCompare(opinion);
    else
        SquadListScreen::Instance->LoadData(opinion);
}

void FilterPanel::SelectedFilterForTraining(int opinion) {
    Choose(opinion);
    PopupTraining::SortPlayers(opinion);
}
