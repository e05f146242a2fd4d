// The tactics: how well the team fits each, and the formations that suit it.
#pragma once
#include "gameplan/lists/PlanItem.h"
#include "ui/Layout.h"

class ListItemTactics : public Component {
public:
    void CLic21(Ref<PlanItem> item);
    void UpdateTacticsAndFormation();

private:
    void OnCreate() override;
    void OnEnable() override;
    void SetTactic(int i);
    void CaculatorFWMFDF();

    Ref<Object> container;
    Template pbItem;
    std::vector<Ref<PlanItem>> select;
    Ref<Text> txtTypeTactic, txtValueTactic, txtBestFormation, txtLvLock;
    std::vector<Ref<Text>> listTxt;  // attack, midfield, defence
    std::vector<Ref<Image>> listBar;
    Ref<Button> Done;
    int tactic = 0;
    REFLECTED
};
