// The chemistry tab of the coach manager: the slots of one type, and what each of them gives.
#pragma once
#include "shell/frames/TabStrip.h"
#include "strength/ItemChemistry.h"
#include "strength/ItemChooseChemistry.h"
#include "ui/Layout.h"

class PanelRightChemistry : public Component {
public:
    // Rebuilds all rows from the current slots, so it can be called again for the same type.
    void SetData(int type);

private:
    Template pbItem;
    Ref<Object> containerItem;
    Ref<Text> txtTitle;
    REFLECTED
};

class ChemistryPanel : public Component {
public:
    // Slots reach the panel through this pointer, so it must be set before one is tapped.
    static inline Ref<ChemistryPanel> Instance;

    // Same as a tap on the tab, but without the click sound.
    void InitData(int type) { Show(type); }
    void OnClickButton(int type);
    void OnOpenManagementScreen() { OnOpenManagementScreenSelect(listButtonSelect->Chosen(), -1); }
    void OnOpenManagementScreenSelect(int type, int id);

private:
    void Show(int type);

    // The panel keeps no type of its own; the selected tab is what remembers it.
    Ref<TabStrip> listButtonSelect;
    std::vector<Ref<Object>> listObjInfor;
    std::vector<Ref<ItemChooseChemistry>> listItemClub, listItemNational, listItemLeague;
    Ref<PanelRightChemistry> panelRightChemistry;
    REFLECTED
};
