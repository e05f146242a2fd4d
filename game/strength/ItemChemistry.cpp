/*
 * Fills one row of the chemistry list from a slot's data, and reduces it to an empty mark with
 * "+0" when the slot holds nothing.
 */
#include "strength/ItemChemistry.h"

#include "strength/ChemistryLook.h"

COMPONENT(ItemChemistry, Component, FIELDS(imgBg, imgChem, txtNameChem, txtBonusChem, objEmpty) OPTIONAL(objDotUpgrade))

void ItemChemistry::SetShade(int row) { imgBg->SetOpacity(row % 2 == 0 ? 0.08f : 0); }

void ItemChemistry::SetDataItem(const Chemistry& chemistry) {
    // Indexed by type, so type 0 with 5 starters reads "(5/7)" after the name. A type above 2
    // makes at() throw.
    static constexpr std::array<const char*, 3> full{"/7)", "/8)", "/9)"};
    _chemistry = chemistry;
    const bool isFilled = chemistry._id != 0;
    imgChem->object().SetActive(isFilled);
    txtNameChem->object().SetActive(isFilled);
    objEmpty->SetActive(!isFilled);
    if (objDotUpgrade) objDotUpgrade->SetActive(ChemistryLook::HasUpgrade(chemistry.type, chemistry._id));
    txtBonusChem->SetText("+" + std::to_string(isFilled ? chemistry.valueBuff : 0));
    txtBonusChem->SetColor(isFilled && chemistry.valueBuff > 0 ? Color{166, 255, 106} : Color());
    // Picture and name may still hold an earlier chemistry, but both were hidden above.
    if (!isFilled) return;
    imgChem->SetPicture(ChemistryLook::GetPicture(chemistry.type, chemistry._id));
    txtNameChem->SetText(ChemistryLook::GetName(chemistry.type, chemistry._id) + " (" + std::to_string(chemistry.valuePlayer) +
                         full.at(chemistry.type));
}
