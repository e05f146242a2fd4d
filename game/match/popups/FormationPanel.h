#pragma once
#include "gameplan/lists/PlanItem.h"
#include "ui/Layout.h"

class PitchMatch;

// The quick change of formation during play. It offers only those that the manager's level has opened.
class FormationPanel : public Component {
public:
    void Click(int formation);
    void UpdateFormation();

private:
    void OnCreate() override;
    void OnEnable() override;
    void Show(int formation);

    Ref<PitchMatch> pitch;
    Ref<Object> objRootFormation;
    Template pbItem;
    Ref<Button> btnSave;
    std::vector<Ref<PlanItem>> _listFormations;
    int _formation = 0;
    REFLECTED
};
