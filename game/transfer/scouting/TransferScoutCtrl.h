// The four conditions of a scouting run, chosen one after another, and the map on which the scout will travel.
#pragma once
#include "transfer/scouting/ScoutConditions.h"
#include "ui/Layout.h"

class TransferScoutCtrl : public Component {
public:
    void ResetClick();    // nothing is chosen
    void SetCondition();  // those of the run that is under way, which can't be changed
    const ScoutConditions& Conditions() const { return conditions; }

    void ClickSelector(int kind);
    void Choose(int kind, int code);

private:
    void Show();
    void ShowChoices();
    void SetAnimAtMap();
    void CheckEligibleScout();

    std::vector<Ref<class ItemCondition>> buttonsCondition;
    Ref<class Text> txtQuestion, txtDuration;
    Ref<Object> listChoices, objMap, objAnimPos, animAll;
    Template pbChoice, pbSpot;
    Ref<class Button> btnScout;
    ScoutConditions conditions;
    int asked = 0, reached = 0;  // the selector whose choices are shown, and the last one that is open
    bool isUnderWay = false;
    REFLECTED
};
