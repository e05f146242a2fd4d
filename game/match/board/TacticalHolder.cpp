/*
 * Opens and closes a panel with the values of the line-up. They are read afresh on each opening,
 * before the panel becomes visible, and don't follow later changes while it stays open.
 */
#include "match/board/TacticalHolder.h"

#include "match/plan/DeckInstruction.h"
#include "match/rules/LiveStrength.h"
#include "shell/sound/SoundMaster.h"

COMPONENT(TacticalHolder, Component, FIELDS(listTacticalText, txtChemistry) HANDLERS(OnOpenTacticalHolder, OnCloseTacticalHolder))

void TacticalHolder::OnOpenTacticalHolder() {
    SoundMaster::SoundClick();
    const std::array<int, 5> values = DeckInstruction::ListTacticalValue();
    for (std::size_t i = 0; i < values.size(); i++) listTacticalText.at(i)->SetText(values[i]);
    // Chemistry isn't among the five values; it's worked out from the last of them, the team
    // spirit.
    txtChemistry->SetText(LiveStrength::ChemistryBonus(static_cast<float>(values.back())));
    object().SetActive(true);
}

void TacticalHolder::OnCloseTacticalHolder() {
    SoundMaster::SoundClick();
    object().SetActive(false);
}
