#pragma once
#include "gameplan/lists/PlanItem.h"
#include "ui/Layout.h"

class PitchMatch;
class ScrollView;

// The quick change of formation during play. It offers only those that the manager's level has opened.
class FormationPanel : public Component {
public:
    void Click(int formation);
    void ClickFilter(int tab);  // as in the game plan's list
    void UpdateFormation();

private:
    void OnCreate() override;
    void OnEnable() override;
    void Show(int formation);
    void Filter(int tab);

    Ref<PitchMatch> pitch;
    Ref<Object> objRootFormation, tabs;
    Ref<ScrollView> list;
    Template pbItem;
    Ref<Button> btnSave;
    std::vector<Ref<PlanItem>> _listFormations;
    int _formation = 0;
    REFLECTED
};
