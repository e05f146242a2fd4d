/*
 * Narrows the management list to one group and marks the groups that hold a chosen chemistry. A
 * click selects the group and passes its ids to the screen, while Choose by itself changes only
 * the menu and the mark, so a refresh doesn't filter the list again.
 */
#include "strength/ChemistryFilters.h"

#include "shell/sound/SoundMaster.h"
#include "strength/ChemistryGroups.h"
#include "strength/ChemistryManagement.h"

COMPONENT(FilterChemistryClub, Component, FIELDS(menu, listImgBtnFilter, pbUsed, objUsed) HANDLERS(ClickFilter))
COMPONENT(FilterChemistryNational, FilterChemistryClub, )

void FilterChemistryClub::OnCreate() {
    // One mark per option in the same order, so a group's number is the index in both lists.
    for (const auto& option : listImgBtnFilter) listObjUsed.push_back(pbUsed.Instantiate(option.Get()));
}

void FilterChemistryClub::SetDefalut() {
    // The marks come first, because Choose copies the state of the group's mark.
    SetUsed();
    Choose(0);
}

void FilterChemistryClub::Choose(int group) {
    menu->Select(group);
    objUsed->SetActive(listObjUsed.at(group)->IsActive());
}

void FilterChemistryClub::ClickFilter(int group) {
    SoundMaster::SoundClick();
    Choose(group);
    ChemistryManagement::Instance->FilterLeague(ChemistryGroups::Members(Chemistry::Club, group));
}

void FilterChemistryClub::ShowUsed(int type) {
    for (const auto& mark : listObjUsed) mark->SetActive(false);
    for (const int id : Chemistry::GetChosen(type)) {
        if (id == 0) continue;
        // Group 0 takes all, so any filled slot marks it too.
        listObjUsed.at(0)->SetActive(true);
        listObjUsed.at(ChemistryGroups::GroupOf(type, id))->SetActive(true);
    }
    Choose(menu->Chosen());
}

void FilterChemistryClub::SetUsed() { ShowUsed(Chemistry::Club); }

void FilterChemistryNational::ClickFilter(int group) {
    SoundMaster::SoundClick();
    Choose(group);
    ChemistryManagement::Instance->FilterNational(ChemistryGroups::Members(Chemistry::National, group));
}

void FilterChemistryNational::SetUsed() { ShowUsed(Chemistry::National); }
