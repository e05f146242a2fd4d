/*
 * Draws the chosen chemistries of one type as slots, beside a list of what they give. Showing a
 * type selects its tab, reveals its group of slots, hands each slot its id and index, and then
 * rebuilds the list. A tap on a slot goes back through the panel's Instance, which passes it on to
 * the coach manager screen.
 */
#include "strength/ChemistryPanel.h"

#include "base/Texts.h"
#include "coach/CoachManagerScreen.h"
#include "shell/frames/CountBar.h"
#include "shell/sound/SoundMaster.h"
#include "strength/ChemistryLook.h"

COMPONENT(ItemChooseChemistry, Component,
          FIELDS(imgBG, imgChem, objDefault) OPTIONAL(objDotUpgrade, objFacts, txtName, txtLevel, starters) HANDLERS(ClickItem))
COMPONENT(PanelRightChemistry, Component, FIELDS(pbItem, containerItem, txtTitle))
COMPONENT(ChemistryPanel, Component,
          FIELDS(listButtonSelect, listObjInfor, listItemClub, listItemNational, listItemLeague, panelRightChemistry)
              HANDLERS(OnClickButton, OnOpenManagementScreen))

void ItemChooseChemistry::SetUiItem(int type, int id, int index) {
    // The fields are set first, because Show reads _type and ShowFacts reads all three.
    _type = type;
    _id = id;
    _index = index;
    Show(id);
    if (objFacts) ShowFacts();
}

void ItemChooseChemistry::ShowFacts() {
    objFacts->SetActive(_id != 0);
    if (_id == 0) return;
    txtName->SetText(ChemistryLook::GetName(_type, _id));
    txtLevel->SetText(Texts::Format("Lv {0}", Chemistry::GetLevel(_type, _id)));
    // The starters that count for this slot, against the last of the type's thresholds. at()
    // throws if _index lies past the slots.
    starters->Set(ChemistryLook::GetSlots(_type, false).at(_index).valuePlayer, Chemistry::GetNeeded(_type).back());
}

// Draws id without storing it, so a derived slot can preview another chemistry while _id stays as
// it was.
void ItemChooseChemistry::Show(int id) {
    imgChem->object().SetActive(id != 0);
    objDefault->SetActive(id == 0);
    imgBG->SetLook(id != 0 ? "slotFilled" : "slotEmpty");
    if (id != 0) imgChem->SetPicture(ChemistryLook::GetPicture(_type, id));
    if (objDotUpgrade) objDotUpgrade->SetActive(ChemistryLook::HasUpgrade(_type, id));
}

// An empty slot sends -1 instead of 0, the same value that OnOpenManagementScreen uses for no
// particular chemistry.
void ItemChooseChemistry::ClickItem() { ChemistryPanel::Instance->OnOpenManagementScreenSelect(_type, _id == 0 ? -1 : _id); }

void PanelRightChemistry::SetData(int type) {
    // Without this the rows of the type shown before would stay above the new ones.
    containerItem->DestroyChildren();
    txtTitle->SetText(ChemistryLook::GetTitle(type));
    std::vector<Chemistry> slots = ChemistryLook::GetSlots(type, false);
    // Filled slots come before empty ones, then the higher bonus first; equal rows keep their slot
    // order. Bonuses of 10, empty, 25 and 0 come out as 25, 10, 0, empty.
    std::ranges::stable_sort(slots, std::greater(), [](const Chemistry& c) { return std::pair(c._id != 0, c.valueBuff); });
    for (std::size_t i = 0; i < slots.size(); i++) {
        const auto row = pbItem.Make<ItemChemistry>(containerItem.Get());
        row->SetDataItem(slots[i]);
        row->SetShade(static_cast<int>(i));
    }
}

void ChemistryPanel::Show(int type) {
    // Pointers, so that no list is copied. The order is tied to the type number: 0 club, 1
    // national, 2 league.
    const std::array lists{&listItemClub, &listItemNational, &listItemLeague};
    listButtonSelect->Select(type);
    for (std::size_t i = 0; i < lists.size(); i++) listObjInfor.at(i)->SetActive(static_cast<int>(i) == type);
    const std::vector<int> ids = Chemistry::GetChosen(type);
    for (std::size_t i = 0; i < ids.size(); i++) lists.at(type)->at(i)->SetUiItem(type, ids[i], static_cast<int>(i));
    panelRightChemistry->SetData(type);
}

void ChemistryPanel::OnClickButton(int type) {
    SoundMaster::SoundClick();
    Show(type);
}

void ChemistryPanel::OnOpenManagementScreenSelect(int type, int id) { CoachManagerScreen::Instance->OnOpenChemistryPanel(type, id, -1); }
