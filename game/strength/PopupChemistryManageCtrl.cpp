/*
 * Runs two popups, one that puts a chemistry into a slot and one that raises its level. The
 * controller turns a popup on and fills it. In the switch popup a tapped slot reports itself
 * through the controller, the popup previews the result, and only the switch button stores it. The
 * upgrade popup stays open after each upgrade and redraws itself; the management screen is
 * refreshed when it closes.
 */
#include "strength/PopupChemistryManageCtrl.h"

#include "base/Numbers.h"
#include "base/Texts.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/Overlay.h"
#include "state/wallet/FinancePreferConfig.h"
#include "strength/ChemistryLook.h"
#include "strength/ChemistryManagement.h"

COMPONENT(ItemChooseManage, ItemChooseChemistry, FIELDS(objFxChoose))
COMPONENT(PopupSwitchChemistry, Component,
          FIELDS(listObjInfor, listItemClub, listItemNational, listItemLeague, txtTitle, BtnSwitch) HANDLERS(CLickSwitch, ClosePopup))
COMPONENT(PanelUpgradeChemistry, Component,
          FIELDS(txtNameItem, txtNumberResources, txtNumberNeedResources, listTxtLevelCurrentAndNext, listTxtNumberPlayer,
                 listTxtNumberBuff, listTxtNumberBuffCurrent, listTxtNumberBuffNext, imgItem, animators, listObMaxLevel)
              HANDLERS(ClickUpgrade, CLosePopup))
COMPONENT(PopupChemistryManageCtrl, Component, FIELDS(popupSwitchChemistry, panelUpgradeChemistry))

void PopupChemistryManageCtrl::OpenPopupSwitch(int type, int idSwitch) {
    popupSwitchChemistry->object().SetActive(true);
    popupSwitchChemistry->SetDataInit(type, idSwitch);
}
void PopupChemistryManageCtrl::OpenPanelUpgrade(int type, int id) {
    panelUpgradeChemistry->object().SetActive(true);
    panelUpgradeChemistry->SetDataInit(type, id);
}

void ItemChooseManage::SetUiItem(int type, int id, int index) {
    ItemChooseChemistry::SetUiItem(type, id, index);
    // Clears the mark that a pick from an earlier opening may have left.
    SetPicked(false);
}
// Replaces the base behaviour of opening the management screen: here a tap only picks the slot.
void ItemChooseManage::ClickItem() {
    SoundMaster::SoundClick();
    PopupChemistryManageCtrl::Instance->ChangeItemSwitch(*this);
}

// Depends on _type, so SetDataInit must set that before it asks for the items.
std::vector<Ref<ItemChooseManage>>& PopupSwitchChemistry::Items() {
    return _type == Chemistry::Club ? listItemClub : _type == Chemistry::National ? listItemNational : listItemLeague;
}

void PopupSwitchChemistry::SetDataInit(int indexPanel, int idSwitch) {
    _type = indexPanel;
    _idSwitch = idSwitch;
    // Drops the pick of the last opening; otherwise the switch button could write to a slot that
    // the user hasn't tapped this time.
    itemChooseCurrent = nullptr;
    for (int i = 0; i < 3; i++) listObjInfor.at(i)->SetActive(i == _type);
    txtTitle->SetText(ChemistryLook::GetTitle(_type));
    const std::vector<int> chosen = Chemistry::GetChosen(_type);
    for (std::size_t i = 0; i < chosen.size(); i++) Items().at(i)->SetUiItem(_type, chosen[i], static_cast<int>(i));
    BtnSwitch->SwitchToGray();
}

// Redraws every slot, so that moving the pick restores the slot left behind. With slots 3, 0, 8
// and chemistry 5 to place, tapping the second shows 3, 5, 8, and then tapping the third shows 3,
// 0, 5. ID() still gives the stored value, because ShowInstead only draws.
void PopupSwitchChemistry::SetDataClickItem(const Ref<ItemChooseManage>& item) {
    itemChooseCurrent = item;
    BtnSwitch->SwitchToYellow();
    for (const auto& each : Items()) {
        each->ShowInstead(each == item ? _idSwitch : each->ID());
        each->SetPicked(each == item);
    }
}

void PopupSwitchChemistry::CLickSwitch() {
    SoundMaster::SoundClick();
    // The gray button still reacts to a tap, so a missing pick is caught here.
    if (!itemChooseCurrent) return Overlay::Notice(Texts::Find("You need to choose chemistry to switch!"));
    Chemistry::Choose(_type, itemChooseCurrent->Index(), _idSwitch);
    Overlay::Notice(Texts::Find("Switch to chemistry successfully!"));
    ClosePopup();
    // Comes after Choose, so that the reload finds the new choice in place.
    ChemistryManagement::Instance->LoadAgain();
}

void PopupSwitchChemistry::ClosePopup() {
    SoundMaster::SoundClick();
    object().SetActive(false);
}

void PanelUpgradeChemistry::SetDataInit(int type, int id) {
    _type = type;
    _id = id;
    SetDataAgain();
}

void PanelUpgradeChemistry::SetDataAgain() {
    const int level = Chemistry::GetLevel(_type, _id);
    const bool isHighest = level >= Chemistry::maxLevel;
    imgItem->SetPicture(ChemistryLook::GetPicture(_type, _id));
    txtNameItem->SetText(PanelRightManagement::GetFullName(_type, _id));
    // These parts make sense only while there is a next level.
    for (const auto& part : listObMaxLevel) part->SetActive(!isHighest);
    for (std::size_t tier = 0; tier < 3; tier++) {
        const int needed = Chemistry::GetNeeded(_type)[tier];
        listTxtNumberPlayer.at(tier)->SetText(needed);
        listTxtNumberBuff.at(tier)->SetText(Texts::Format("Player with {0} Players", needed));
        listTxtNumberBuffCurrent.at(tier)->SetText(Chemistry::GetLevelBuffs(_type, _id)[tier]);
        listTxtNumberBuffNext.at(tier)->SetText(Chemistry::GetNextBuffs(_type, _id)[tier]);
    }
    listTxtLevelCurrentAndNext.at(0)->SetText(isHighest ? Texts::Find("Max") : std::to_string(level));
    // Capped, so that the highest level isn't followed by one that doesn't exist.
    listTxtLevelCurrentAndNext.at(1)->SetText(std::min(level + 1, Chemistry::maxLevel));
    txtNumberResources->SetText(N0(FinancePreferConfig::GetBondChemistry()));
    // Leaves before a cost is asked for, as there is nothing left to buy.
    if (isHighest) return txtNumberNeedResources->SetWords(Texts::Find("Max Level"));
    // The flag is the same test that ClickUpgrade applies, so the price display and the button
    // agree.
    txtNumberNeedResources->SetPrice(Chemistry::GetUpgradeCost(_type, _id), ChemistryLook::HasUpgrade(_type, _id));
}

void PanelUpgradeChemistry::ClickUpgrade() {
    SoundMaster::SoundClick();
    // Checked before the resources, so that at the top level the user isn't told that he lacks
    // bond.
    if (Chemistry::GetLevel(_type, _id) >= Chemistry::maxLevel) return Overlay::Notice(Texts::Find("This Chemistry is at maximum level!"));
    if (!ChemistryLook::HasUpgrade(_type, _id)) return Overlay::Notice(Texts::Find("You don't have enough resources to upgrade!"));
    Chemistry::Upgrade(_type, _id);
    for (const auto& animator : animators) animator->Trigger("Play");
    // After Upgrade, so that level, bonuses, bond and the next price are read anew.
    SetDataAgain();
    Overlay::Notice(Texts::Find("Upgrade Chemistry Successfully!"));
}

// Upgrades made while the popup was open reach the screen behind it only here.
void PanelUpgradeChemistry::CLosePopup() {
    SoundMaster::SoundClick();
    object().SetActive(false);
    ChemistryManagement::Instance->LoadUpUI();
    ChemistryManagement::Instance->LoadDataAfterUpgrade();
}
