/*
 * Lists a player's proficiency in each tactic and shows the details of the one chosen.
 * SetDataInfor fills the entries and chooses one; a choice comes back through `onChosen` to
 * LoadTextAfterCLick, which fills the texts from TacticTraining. `chosen` outlasts a refill, but
 * enabling the panel sets it back to 0.
 */
#include "training/tactics/TacticalPanelTraining.h"

#include "base/Texts.h"
#include "players/details/PlayerInfoLogic.h"
#include "shell/sound/SoundMaster.h"
#include "training/tactics/TacticTraining.h"
#include "training/tactics/TacticalTrainingitem.h"

COMPONENT(TacticalPanelTraining, Component,
          FIELDS(txtLevelCurrent, txtDescription, txtNameTactical, txtLevelNext, txtBonusCurrent, txtBonusNext, txtPeriodMatch, imgTactical,
                 listTactical, listNextLevel) HANDLERS(ClickLetStart))

void TacticalPanelTraining::OnCreate() {
    // Connected once at creation, so refills don't add further handlers.
    for (const auto& entry : listTactical) entry->onChosen.Add(*this, [this](int id) { LoadTextAfterCLick(id); });
}

void TacticalPanelTraining::SetDataInfor(const Footballer& footballer) {
    const auto proficiencies = TacticTraining::Proficiencies(PlayerInfoLogic::CalculatorTactical(footballer.ID));
    // Each entry finds its value by its own tactic id, not by its place in the list.
    for (const auto& entry : listTactical) entry->SetData(proficiencies.at(entry->orderTactical));
    // Here `chosen` is a place in the list, though the callback stores a tactic id in it, so the
    // list has to stand in id order.
    listTactical.at(chosen)->Choose();
}

void TacticalPanelTraining::LoadTextAfterCLick(int id) {
    chosen = id;
    for (const auto& entry : listTactical) entry->SetNormal();
    const int level = TacticTraining::Level(id), next = level + 1;
    const std::string name = Texts::Find(TacticTraining::GetTextNameTeamRole(id));
    imgTactical->SetPicture(TacticTraining::Icon(id));
    txtNameTactical->SetText(name);
    txtLevelCurrent->SetText(std::to_string(level) + "/" + std::to_string(TacticTraining::topLevel));
    // The bonus equals the level: at level 4 the tab shows +4 now and +5 next.
    txtBonusCurrent->SetText("+" + std::to_string(level));
    txtLevelNext->SetText(Texts::Format("Lv {0}", next));
    txtBonusNext->SetText("+" + std::to_string(next));
    // At level 10 the texts for the next level are still set to 11, so these parts have to be
    // hidden.
    for (const auto& part : listNextLevel) part->SetActive(level < TacticTraining::topLevel);
    txtDescription->SetText(TacticTraining::Description(id));
    txtPeriodMatch->SetText(TacticTraining::PeriodText(level));
}

void TacticalPanelTraining::ClickLetStart() {
    SoundMaster::SoundClick();
    TacticTraining::Open();
}
