// The tabs of the match's report: figures, goals and line-ups. The match stands still while they are seen.
#pragma once
#include "ui/Layout.h"
#include "ui/Text.h"

class MidPanelInMatch : public Component {
public:
    void Click(int index);

private:
    std::vector<Ref<Object>> midUI;
    REFLECTED
};

class Statistics : public Component {
    void OnEnable() override;
    Template pbRow;
    REFLECTED
};

// Who scored, and when.
class GoalOverview : public Component {
    void OnEnable() override;
    Ref<Object> listHome, listAway, noHomeGoals, noAwayGoals;
    Template pbGoal;
    REFLECTED
};
