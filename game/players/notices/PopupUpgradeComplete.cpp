/*
 * Shows the result of a training level: the old and new level, the card, and the ability rows
 * copied from the training screen.
 */
#include "players/notices/PopupUpgradeComplete.h"

#include "base/Texts.h"
#include "data/players/FootballerRepository.h"
#include "shell/sound/SoundMaster.h"

COMPONENT(PopupUpgradeComplete, Component, FIELDS(listAbilityTrain1, card, txtLevelCurrent, txtLevelUpgrade) HANDLERS(Close))

void PopupUpgradeComplete::SetInfor(const Footballer& footballer, const std::vector<Ref<TrainingAbility>>& listAbilityTrain) {
    txtLevelCurrent->SetText(Texts::Format("Lv {0}", footballer.LEVEL));
    txtLevelUpgrade->SetText(Texts::Format("Lv {0}", footballer.LEVEL + 1));
    // The card is read from storage again, because the footballer passed in is still the one from
    // before the training.
    card->SetDataPlayer(FootballerRepository::GetFootballerInDbByID(footballer.ID).value());
    for (std::size_t i = 0; i < listAbilityTrain1.size(); i++) {
        const bool isThere = i < listAbilityTrain.size();
        // Rows that the training screen didn't have are hidden, so none keeps an older text.
        listAbilityTrain1[i]->object().SetActive(isThere);
        if (!isThere) continue;
        for (const auto label : {&TrainingAbility::tmpAbility, &TrainingAbility::tmpCurrent, &TrainingAbility::tmpAfter})
            ((*listAbilityTrain1[i]).*label)->SetText(((*listAbilityTrain[i]).*label)->GetText());
    }
}

void PopupUpgradeComplete::Close() {
    SoundMaster::SoundClick();
    object().SetActive(false);
}
