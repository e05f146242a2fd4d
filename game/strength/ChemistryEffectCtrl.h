// The chemistry popup of the game plan and of a match: what the filled slots give to the line-up, the best first. A tap on a row marks
// its players on the pitch.
#pragma once
#include "strength/ItemChemistry.h"

class ItemChemistryGamePlan : public ItemChemistry {
public:
    void SetDataItem(const Chemistry& chemistry) override;
    void CLickItem();
    void SetUiCLick() { objFxClick->SetActive(true); }
    void SetDefaultUiCLick() { objFxClick->SetActive(false); }

private:
    Ref<Object> objFxClick;
    REFLECTED
};

class ChemistryEffectCtrl : public Component {
public:
    Event<const Chemistry&> onChosen;  // a row was tapped; an empty one has the id 0
    void FillData(bool isMatch);
    void SetDefaultUiAllItem();
    static std::vector<Chemistry> GetListData(bool isMatch);

private:
    std::vector<Ref<ItemChemistryGamePlan>> listItemChemistry;
    REFLECTED
};
