/*
 * Fills a fixed set of rows with the chosen chemistries, strongest first, and marks the row that
 * was tapped. A tap goes from the row up to the list, which tells its listeners and clears the old
 * mark before the row sets its own.
 */
#include "strength/ChemistryEffectCtrl.h"

#include "strength/ChemistryLook.h"

COMPONENT(ItemChemistryGamePlan, ItemChemistry, FIELDS(objFxClick) HANDLERS(CLickItem))
COMPONENT(ChemistryEffectCtrl, Component, FIELDS(listItemChemistry) HANDLERS(FillData))

void ItemChemistryGamePlan::SetDataItem(const Chemistry& chemistry) {
    ItemChemistry::SetDataItem(chemistry);
    SetDefaultUiCLick();
}

void ItemChemistryGamePlan::CLickItem() {
    const auto list = object().FindAbove<ChemistryEffectCtrl>();
    list->onChosen.Raise(_chemistry);
    list->SetDefaultUiAllItem();
    SetUiCLick();
}

std::vector<Chemistry> ChemistryEffectCtrl::GetListData(bool isMatch) {
    std::vector<Chemistry> all;
    for (const int type : {Chemistry::National, Chemistry::League, Chemistry::Club})
        for (const Chemistry& slot : ChemistryLook::GetSlots(type, isMatch))
            if (slot._id != 0) all.push_back(slot);
    // Sorts by strength, then by starters. Full ties keep the order of the loops above: nations,
    // leagues, clubs.
    std::ranges::stable_sort(all, std::greater(), [](const Chemistry& c) { return std::pair(c.valueBuff, c.valuePlayer); });
    return all;
}

void ChemistryEffectCtrl::FillData(bool isMatch) {
    const std::vector<Chemistry> list = GetListData(isMatch);
    for (std::size_t i = 0; i < listItemChemistry.size(); i++) {
        // Rows left over get an empty chemistry, so nothing from an earlier fill stays in them.
        listItemChemistry[i]->SetDataItem(i < list.size() ? list[i] : Chemistry());
        listItemChemistry[i]->SetShade(static_cast<int>(i));
    }
}

void ChemistryEffectCtrl::SetDefaultUiAllItem() {
    for (const auto& row : listItemChemistry) row->SetDefaultUiCLick();
}
