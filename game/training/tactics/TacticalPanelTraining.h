// The tactic tab: how well the player suits each tactic, and what the club's next level in it would add. It changes nothing.
#pragma once
#include "data/players/PlayerRows.h"
#include "ui/Image.h"
#include "ui/Text.h"

class TacticalPanelTraining : public Component {
public:
    void SetDataInfor(const Footballer& footballer);
    void ClickLetStart();

private:
    void OnCreate() override;
    void OnEnable() override { chosen = 0; }
    void LoadTextAfterCLick(int id);

    Ref<Text> txtLevelCurrent, txtDescription, txtNameTactical, txtLevelNext, txtBonusCurrent, txtBonusNext, txtPeriodMatch;
    Ref<Image> imgTactical;
    std::vector<Ref<class TacticalTrainingitem>> listTactical;
    std::vector<Ref<Object>> listNextLevel;  // hidden at the top
    int chosen = 0;                          // a tactic
    REFLECTED
};
