// The popups of the chemistry screen: which slot a chemistry goes into, and the next level for bond.
#pragma once
#include "motion/Animator.h"
#include "shell/frames/PriceTag.h"
#include "shell/widgets/ButtonSwitch.h"
#include "strength/ItemChooseChemistry.h"
#include "ui/Button.h"
#include "ui/Text.h"

// A slot of the switch popup. It can show another chemistry than the one it holds, and carries a
// mark for the current pick.
class ItemChooseManage : public ItemChooseChemistry {
public:
    void SetUiItem(int type, int id, int index) override;
    void ClickItem() override;
    void ShowInstead(int id) { Show(id); }  // what a switch would put here
    void SetPicked(bool value) { objFxChoose->SetActive(value); }

private:
    Ref<Object> objFxChoose;
    REFLECTED
};

// Waits for two things: the chemistry given on opening and the slot tapped afterwards. Nothing is
// stored until CLickSwitch has both.
class PopupSwitchChemistry : public Component {
public:
    void SetDataInit(int indexPanel, int idSwitch);
    void SetDataClickItem(const Ref<ItemChooseManage>& item);
    void CLickSwitch();
    void ClosePopup();

private:
    std::vector<Ref<ItemChooseManage>>& Items();

    std::vector<Ref<Object>> listObjInfor;
    std::vector<Ref<ItemChooseManage>> listItemClub, listItemNational, listItemLeague;
    Ref<Text> txtTitle;
    Ref<ButtonSwitch> BtnSwitch;
    // Null until a slot is tapped, and null again on each opening.
    Ref<ItemChooseManage> itemChooseCurrent;
    // _idSwitch is the chemistry waiting to be placed; it isn't in a slot yet.
    int _type = 0, _idSwitch = 0;
    REFLECTED
};

// Keeps only type and id; level, cost and bonuses are asked for on each redraw, so they can't go
// stale after an upgrade.
class PanelUpgradeChemistry : public Component {
public:
    void SetDataInit(int type, int id);
    void ClickUpgrade();
    void CLosePopup();

private:
    void SetDataAgain();

    Ref<Text> txtNameItem, txtNumberResources;
    Ref<PriceTag> txtNumberNeedResources;
    std::vector<Ref<Text>> listTxtLevelCurrentAndNext, listTxtNumberPlayer, listTxtNumberBuff, listTxtNumberBuffCurrent,
        listTxtNumberBuffNext;
    Ref<Image> imgItem;
    std::vector<Ref<Animator>> animators;
    std::vector<Ref<Object>> listObMaxLevel;  // only below the highest level
    int _type = 0, _id = 0;
    REFLECTED
};

// The one way in to both popups, for the management panel as well as for the slots inside the
// switch popup.
class PopupChemistryManageCtrl : public Component {
public:
    static inline Ref<PopupChemistryManageCtrl> Instance;
    void OpenPopupSwitch(int type, int idSwitch);
    void OpenPanelUpgrade(int type, int id);
    // Slots don't know their popup, so their taps are passed on here.
    void ChangeItemSwitch(const Ref<ItemChooseManage>& item) { popupSwitchChemistry->SetDataClickItem(item); }

private:
    Ref<PopupSwitchChemistry> popupSwitchChemistry;
    Ref<PanelUpgradeChemistry> panelUpgradeChemistry;
    REFLECTED
};
