/*
 * Fills one row for a tactic, chosen by orderTactical, with its picture, name, level and bonus
 * text. SetData hides the cover and takes the mark off, so the other two setters call it first and
 * then add a cover or a mark. A click goes through Choose, which tells the listeners before it
 * marks the row.
 */
#include "training/tactics/TacticalTrainingitem.h"

#include "base/Texts.h"
#include "shell/sound/SoundMaster.h"
#include "state/preferences/PlayerPreferBuildingConfig.h"
#include "training/tactics/TacticTraining.h"
#include "ui/Button.h"

COMPONENT(TacticalTrainingitem, Component,
          FIELDS(imgItem, txtLevel, txtBonus, txtnameItem) OPTIONAL(txtLock, objLock, orderTactical, onChosen) HANDLERS(CLick))

void TacticalTrainingitem::SetData(int proficiency) {
    const int levelCurrent = TacticTraining::Level(orderTactical);
    imgItem->SetPicture(TacticTraining::Icon(orderTactical));
    txtnameItem->SetKey(TacticTraining::GetTextNameTeamRole(orderTactical));
    txtLevel->SetText(Texts::Format("Lv {0}", levelCurrent));
    txtBonus->SetText(std::to_string(proficiency) + "+" + std::to_string(levelCurrent));
    if (objLock) objLock->SetActive(false);
    SetNormal();
}

// The checks run from weakest to strongest, since each Lock overwrites the text of the one before:
// a tactic at topLevel that also sits in a training slot reads "Level Max". Needs objLock and
// txtLock in the layout.
void TacticalTrainingitem::SetDataChoose(int value) {
    SetData(value);
    if (const std::string text = TacticTraining::LockText(orderTactical); !text.empty()) Lock(text);
    if (std::ranges::count(PlayerPreferBuildingConfig::GetDataSlotTrainingTactic(), orderTactical) > 0) SetLockIsTraining();
    if (TacticTraining::Level(orderTactical) >= TacticTraining::topLevel) SetLockIsMaxLevel();
}

void TacticalTrainingitem::SetDataForBuildingIsTraining(int id, int value) {
    // The id has to be set first, because SetData looks up everything by orderTactical.
    orderTactical = id;
    SetData(value);
    Mark(true);
}

void TacticalTrainingitem::SetLockIsTraining() { Lock(Texts::Find("Training")); }
void TacticalTrainingitem::SetLockIsMaxLevel() { Lock(Texts::Find("Level Max")); }

void TacticalTrainingitem::Lock(const std::string& text) {
    objLock->SetActive(true);
    txtLock->SetText(text);
}

void TacticalTrainingitem::Mark(bool isChosen) {
    Find<Button>()->SetLook(isChosen ? "trainingOptionChosen" : "trainingOption");
    txtBonus->SetColor(isChosen ? Color{255, 255, 255} : Color{157, 157, 164});
}

void TacticalTrainingitem::CLick() {
    SoundMaster::SoundClick();
    Choose();
}

void TacticalTrainingitem::Choose() {
    onChosen.Raise(orderTactical);
    Mark(true);
}
