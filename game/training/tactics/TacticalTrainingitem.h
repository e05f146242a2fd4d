// One tactic with the club's level in it, and how well a player or the team suits it: "63+2". The training screen and the club's
// building both list it.
//
//     <Include src="training/tactics/TacticEntry" field="listTactical" TacticalTrainingitem.orderTactical="2"/>
#pragma once
#include "base/Event.h"
#include "ui/Image.h"
#include "ui/Text.h"

class TacticalTrainingitem : public Component {
public:
    Event<int> onChosen;    // with its id, before it marks itself: the list unmarks all
    int orderTactical = 0;  // an id of TacticTraining

    void SetData(int proficiency);
    void SetDataChoose(int value);  // and covers one that can't be trained now
    void SetDataForBuildingIsTraining(int id, int value);
    void SetLockIsTraining();
    void SetLockIsMaxLevel();

    void CLick();
    void Choose();  // the same without a sound
    void SetNormal() { Mark(false); }

private:
    void Mark(bool isChosen);
    void Lock(const std::string& text);

    Ref<Image> imgItem;
    Ref<Text> txtLevel, txtBonus, txtnameItem, txtLock;
    Ref<Object> objLock;
    REFLECTED
};
