// The chemistry popup of the game plan and of a match: what the filled slots give to the line-up, the best first. A tap on a row marks
// its players on the pitch.
#pragma once
#include "strength/ItemChemistry.h"

class ItemChemistryGamePlan : public ItemChemistry {
public:
    void SetDataItem(const Chemistry& chemistry) override;
    void CLickItem();
    void CLickItemMatch();
    void SetUiCLick() { objFxClick->SetActive(true); }
    void SetDefaultUiCLick() { objFxClick->SetActive(false); }

private:
    void Mark();
    Ref<Object> objFxClick;
    REFLECTED
};

class ChemistryEffectCtrl : public Component {
public:
    void FillData(bool isMatch);
    void SetDefaultUiAllItem();
    static std::vector<Chemistry> GetListData(bool isMatch);

private:
    std::vector<Ref<ItemChemistryGamePlan>> listItemChemistry;
    REFLECTED
};
