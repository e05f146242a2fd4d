/*
 * Shows the six tactics and, for the chosen one, the club's level and the squad's value. Opening
 * or refreshing the middle panel reads the squad values, hands each button its own and chooses a
 * button again. SetUi of the middle panel resets the buttons and passes level and value on to the
 * right panel. It takes the value from the stored array, so Refresh has to fill that before a
 * tactic is shown.
 */
#include "coach/tactics/TacticCoachManagerPanels.h"

#include "base/Texts.h"
#include "shell/sound/SoundMaster.h"
#include "training/tactics/TacticTraining.h"
#include "training/tactics/TacticalTrainingitem.h"

COMPONENT(RightTacticCoachManagerPanel, Component,
          FIELDS(pitchImage, progressText, descriptionText, nameAttributeText, levelText, currentValueText, nextValueText, listNextLevel)
              HANDLERS(OnOpenTrainingScreen))
COMPONENT(MiddleTacticCoachManagerPanel, Component, FIELDS(listButtonSelectTactics, rightTacticCoachManagerPanel) HANDLERS(SetUi))

void RightTacticCoachManagerPanel::SetUi(int indexChosen, int level, int tacticalValue) {
    // A value of 70 at level 3 gives "70(+3)" now and "70(+4)" for the next level.
    const auto valueAt = [&](int at) { return std::to_string(tacticalValue) + "(+" + std::to_string(at) + ")"; };
    pitchImage->SetPicture(TacticTraining::Icon(indexChosen));
    nameAttributeText->SetKey(TacticTraining::GetTextNameTeamRole(indexChosen));
    descriptionText->SetText(TacticTraining::Description(indexChosen));
    progressText->SetText(Texts::Format("Level: {0}/{1}", level, TacticTraining::topLevel));
    levelText->SetText(Texts::Format("Level {0}", level));
    currentValueText->SetText(valueAt(level));
    nextValueText->SetText(valueAt(level + 1));
    for (const auto& part : listNextLevel) part->SetActive(level < TacticTraining::topLevel);
}

void RightTacticCoachManagerPanel::OnOpenTrainingScreen() {
    SoundMaster::SoundClick();
    TacticTraining::Open();
}

void MiddleTacticCoachManagerPanel::OnOpenPanel() {
    chosen = 0;
    Refresh();
}

void MiddleTacticCoachManagerPanel::Refresh() {
    listTactical = TacticTraining::SquadValues();
    // The array has six places and at() throws beyond them, so orderTactical must be 0 to 5.
    for (const auto& entry : listButtonSelectTactics) entry->SetData(listTactical.at(entry->orderTactical));
    listButtonSelectTactics.at(chosen)->Choose();
}

void MiddleTacticCoachManagerPanel::SetUi(int indexChosen) {
    // Remembered so that a later Refresh returns to this tactic.
    chosen = indexChosen;
    for (const auto& entry : listButtonSelectTactics) entry->SetNormal();
    const int value = listTactical.at(indexChosen);
    rightTacticCoachManagerPanel->SetUi(indexChosen, TacticTraining::Level(indexChosen), value);
}
