/*
 * Shows the tactic slots and, for the chosen one, a panel to start a training, a panel for the
 * running one, or the lock. Enabling the page reads the squad's values and selects a slot; Refresh
 * then writes the slot labels and draws the panel. The confirmation popups do no training
 * themselves: they close and pass the answer to the matching panel through the page's Instance.
 */
#include "buildings/tactics/PopupBuildingTrainingTactic.h"

#include "base/Texts.h"
#include "buildings/tactics/TacticPanels.h"
#include "buildings/tactics/TacticSlots.h"
#include "shell/frames/TabStrip.h"
#include "shell/sound/SoundMaster.h"
#include "training/tactics/TacticTraining.h"

COMPONENT(PopupTrainingTacticCtrl, Component,
          FIELDS(popupConfirmProceed, popupStopTraining, txtNameStopTraining) HANDLERS(Training, StopTraining))
COMPONENT(PopupBuildingTrainingTactic, Component,
          FIELDS(panelChooseTraining, panelIsTraining, listSlotItem, txtSlot, slotLock, panelLockTraining, txtLevelTraining)
              HANDLERS(CLick))

void PopupTrainingTacticCtrl::ShowPopupStopTraining(const std::string& name) {
    popupStopTraining->SetActive(true);
    txtNameStopTraining->SetText(Texts::Format("({0})data will be autosaved", name));
}

void PopupTrainingTacticCtrl::Close() {
    popupConfirmProceed->SetActive(false);
    popupStopTraining->SetActive(false);
}

void PopupTrainingTacticCtrl::Training() {
    SoundMaster::SoundClick();
    Close();
    PopupBuildingTrainingTactic::Instance->panelChooseTraining->Training();
}

void PopupTrainingTacticCtrl::StopTraining() {
    SoundMaster::SoundClick();
    Close();
    PopupBuildingTrainingTactic::Instance->panelIsTraining->StopTraining();
}

void PopupBuildingTrainingTactic::OnEnable() {
    // Both panels are given these same values, which are read again only when the page is next
    // enabled.
    listTactical = TacticTraining::SquadValues();
    // Looks for the first slot that waits. If none does, slot ends equal to count, and the
    // remainder turns that into 0, the first slot.
    int slot = 0;
    while (slot < TacticSlots::count && !TacticSlots::Waits(slot)) slot++;
    listSlotItem->Select(slot % TacticSlots::count);
}

void PopupBuildingTrainingTactic::Refresh() {
    SetDataSlot();
    // The labels cover all slots, but the panel follows the one the strip has chosen.
    SetDataSLot(listSlotItem->Chosen());
}

void PopupBuildingTrainingTactic::CLick(int slot) {
    SoundMaster::SoundClick();
    SetDataSLot(slot);
}

void PopupBuildingTrainingTactic::SetDataSlot() {
    for (int slot = 0; slot < TacticSlots::count; slot++) {
        const int tactic = TacticSlots::TacticIn(slot);
        const bool isOpen = TacticSlots::IsOpen(slot);
        slotLock.at(slot)->SetActive(!isOpen);
        // A closed slot names the level that opens it, an open one its tactic. An empty one is
        // counted from 1, so slot 0 reads Slot1.
        txtSlot.at(slot)->SetText(!isOpen                       ? Texts::Format("Level {0}", TacticSlots::LevelToOpen(slot))
                                  : tactic == TacticSlots::none ? Texts::Format("Slot{0} (Empty)", slot + 1)
                                                                : Texts::Find(TacticTraining::GetTextNameTeamRole(tactic)));
    }
}

void PopupBuildingTrainingTactic::SetDataSLot(int idSlot) {
    // The lock is tested first, so a closed slot shows it whatever the slot holds. The three
    // conditions exclude each other, which leaves exactly one panel active.
    const bool isOpen = TacticSlots::IsOpen(idSlot), isEmpty = TacticSlots::TacticIn(idSlot) == TacticSlots::none;
    panelLockTraining->SetActive(!isOpen);
    panelChooseTraining->object().SetActive(isOpen && isEmpty);
    panelIsTraining->object().SetActive(isOpen && !isEmpty);
    if (!isOpen)
        txtLevelTraining->SetText(Texts::Format("Training House Lv.{0}", TacticSlots::LevelToOpen(idSlot)));
    else if (isEmpty)
        panelChooseTraining->Show(idSlot, listTactical);
    else
        panelIsTraining->SetDataTacticIsTraining(idSlot, listTactical);
}
