// The formations: a tap tries one on the pitch, also a locked one, and shows what it gives.
#pragma once
#include "gameplan/lists/PlanItem.h"
#include "shell/frames/TabStrip.h"
#include "ui/Layout.h"
#include "ui/lists/ScrollView.h"

class ListFormation : public Component {
public:
    void Click(Ref<PlanItem> item);
    void ClickFilter(int tab);  // all, or those with four, five or three at the back
    void UpdateFormation();

    static bool IsInTab(int formation, int tab);
    static std::string BonusText(float multiplier);

private:
    void OnCreate() override;
    void OnEnable() override;
    void SetFormation(int i);
    void SetTextBonus(int index);
    void Filter(int tab);
    PlanItem& Shown() const { return *select.at(formation); }

    Ref<ScrollView> list;
    Ref<Object> container;
    Template pbItem;
    std::vector<Ref<PlanItem>> select;
    Ref<TabStrip> tabs;
    Ref<Text> txtFormationl, txtValuePower, txtLvLock;
    std::vector<Ref<Text>> listTxtBonus;
    Ref<Button> Done;
    int formation = 0;
    REFLECTED
};
