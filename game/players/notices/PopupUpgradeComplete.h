#pragma once
#include "players/cards/PlayerCardPitchHome.h"
#include "training/TrainingAbility.h"

// What a training level has changed.
class PopupUpgradeComplete : public Component {
public:
    // The footballer as he was before, and the rows that the training screen showed.
    void SetInfor(const Footballer& footballer, const std::vector<Ref<TrainingAbility>>& listAbilityTrain);
    void Close();

private:
    std::vector<Ref<TrainingAbility>> listAbilityTrain1;
    Ref<PlayerCardPitchHome> card;
    Ref<Text> txtLevelCurrent, txtLevelUpgrade;
    REFLECTED
};
