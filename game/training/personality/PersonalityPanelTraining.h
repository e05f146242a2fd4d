// The personality tab: the picks of five stars, and the team role that the player has, or would have with the pick that waits.
#pragma once
#include "training/personality/PersonalityLogic.h"
#include "ui/Text.h"

class PersonalityPanelTraining : public Component {
public:
    static inline Ref<PersonalityPanelTraining> Instance;

    void SetInforData(const Footballer& footballer);  // drops a pick that waits
    void CheckTeamRoleAfterChoose(PersonalityLogic::Pick pick);
    void TellWhyLocked(int star) const;

    void CLickTraining();  // asks for the confirmation
    void Training();       // is that confirmation

private:
    void SetTextTeamRoleAfterChoose(int roleId);

    Ref<Text> txtStarRemain, txtCashBonus, txtConditionBonus, txtTeamSprBonus, txtTeamRoleName;
    Ref<class Object> starsLeft;
    Ref<class RankStars> stars;
    std::vector<Ref<class PersonalityItem>> listPersonalityItems;
    Ref<class ButtonSwitch> btnUpgrade;
    Footballer _footballer;
    std::optional<PersonalityLogic::Pick> waiting;
    REFLECTED
};
