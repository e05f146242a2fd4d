/*
 * Shows one chemistry with its level, the bonus of its three tiers and the buttons that apply to
 * it. SetData remembers type and id, and SetDataAgain redraws from them with fresh values. Whether
 * a chemistry is in use is worked out from the chosen ids each time. Removing acts at once and
 * reloads the management screen, while selecting and upgrading are handed to the popups.
 */
#include "strength/PanelRightManagement.h"

#include "base/Texts.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/Overlay.h"
#include "strength/ChemistryLook.h"
#include "strength/ChemistryManagement.h"
#include "strength/PopupChemistryManageCtrl.h"

COMPONENT(PanelRightManagement, Component,
          FIELDS(txtNameItem, txtLevelItem, imgItem, objBtnRemove, objBtnUpgrade, objDotUpgrade, listtxtNumberPlayer, listTxtNumberBuff)
              HANDLERS(CLickSelect, CLickRemove, CLickUpgrade))

// The slot that holds it; past the last one if none does.
static int SlotOf(int type, int id) {
    const std::vector<int> chosen = Chemistry::GetChosen(type);
    // With 5, 0, 9 chosen, id 9 gives 2, and an id that isn't there gives 3, the size, which
    // IsUsed takes as not used.
    return static_cast<int>(std::ranges::find(chosen, id) - chosen.begin());
}
static bool IsUsed(int type, int id) { return SlotOf(type, id) < std::ssize(Chemistry::GetChosen(type)); }

// Leagues and the club type's legend entry keep their bare name; other clubs and all nationals get
// a suffix.
std::string PanelRightManagement::GetFullName(int type, int id) {
    const std::string name = ChemistryLook::GetName(type, id);
    if (type == Chemistry::National) return Texts::Format("{0} National", name);
    return type == Chemistry::Club && id != Chemistry::legend ? Texts::Format("{0} Club", name) : name;
}

void PanelRightManagement::SetData(int type, int id) {
    _type = type;
    _id = id;
    SetDataAgain();
}

void PanelRightManagement::SetDataAgain() {
    imgItem->SetPicture(ChemistryLook::GetPicture(_type, _id));
    txtNameItem->SetText(GetFullName(_type, _id));
    txtLevelItem->SetText(Texts::Format("Level: {0}/{1}", Chemistry::GetLevel(_type, _id), Chemistry::maxLevel));
    // Both text lists need an entry for each of the three tiers, since at() throws on a shorter
    // one.
    for (std::size_t tier = 0; tier < 3; tier++) {
        const std::string needed = std::to_string(Chemistry::GetNeeded(_type)[tier]);
        listtxtNumberPlayer.at(tier)->SetText(needed);
        const std::string buff = "<color=#1A6E3C>" + std::to_string(Chemistry::GetLevelBuffs(_type, _id)[tier]) + "</color>";
        listTxtNumberBuff.at(tier)->SetText(Texts::Format("Player with {0} Players", needed) + "\n" +
                                            Texts::Format("Increase {0} C.Strength", buff));
    }
    objBtnRemove->SetActive(IsUsed(_type, _id));
    objBtnUpgrade->SetActive(Chemistry::GetLevel(_type, _id) < Chemistry::maxLevel);
    objDotUpgrade->SetActive(ChemistryLook::HasUpgrade(_type, _id));
}

void PanelRightManagement::CLickSelect() {
    SoundMaster::SoundClick();
    // One chemistry may fill only one slot, so a used one never reaches the switch popup.
    if (IsUsed(_type, _id)) return Overlay::Notice(Texts::Find("This chemistry has been used!"));
    PopupChemistryManageCtrl::Instance->OpenPopupSwitch(_type, _id);
}

void PanelRightManagement::CLickRemove() {
    SoundMaster::SoundClick();
    objBtnRemove->SetActive(false);
    Overlay::Notice(Texts::Format("Remove {0} Chemistry Successfull!", txtNameItem->GetText()));
    // Choosing id 0 empties the slot. SlotOf finds a real slot here because SetDataAgain shows the
    // button only for a used chemistry; for an unused one it would give an index past the end.
    Chemistry::Choose(_type, SlotOf(_type, _id), 0);
    ChemistryManagement::Instance->LoadAgain();
}

void PanelRightManagement::CLickUpgrade() {
    SoundMaster::SoundClick();
    PopupChemistryManageCtrl::Instance->OpenPanelUpgrade(_type, _id);
}
