// All clubs, nations or leagues that can fill a chemistry slot, with the chosen one beside them.
#pragma once
#include "shell/frames/TabStrip.h"
#include "strength/ChemistryFilters.h"
#include "strength/PanelRightManagement.h"
#include "ui/Button.h"
#include "ui/Layout.h"

// One row of the list. It keeps its id and type so that a tap can hand over the row itself, and
// the tick for a filled slot is separate from the mark of the selection.
class ItemManagement : public Component {
public:
    void SetDataItem(int id, int type, bool isUsed);
    void SetUsed(bool isUsed);
    void ClickItem();
    void SetChosen(bool value) { objChosen->SetActive(value); }
    int ID() const { return _id; }

private:
    Ref<Image> imgItem;
    Ref<Text> txtName;
    Ref<Object> objTick, objChosen;
    int _id = 0, _type = 0;
    bool _isUsed = false;
    REFLECTED
};

class ChemistryManagement : public Component {
public:
    static inline Ref<ChemistryManagement> Instance;

    // Id -1 chooses the first of the list.
    void InitData(int type, int id);
    void ClickButtonType(int type) { ClickTypeChemistry(type, -1); }
    void ClickTypeChemistry(int type, int id);
    void OnCloseScreen();
    // The ids are those of clubs, already narrowed to one league by the drop-down; they are
    // ignored if another type is showing.
    void FilterLeague(const std::vector<int>& ids) { Filter(Chemistry::Club, ids); }
    void FilterNational(const std::vector<int>& ids) { Filter(Chemistry::National, ids); }
    void Choose(ItemManagement& item);

    void LoadAgain();  // a slot has changed
    void LoadUpUI();
    void LoadDataAfterUpgrade() { panelRightManagement->SetDataAgain(); }

private:
    void Filter(int type, const std::vector<int>& ids);
    FilterChemistryClub& CurrentFilter() const;

    Ref<Text> txtNumberBond;
    Ref<TabStrip> listImgButton;
    Template pbItemManagement;
    Ref<Object> objContainerManagement;
    Ref<PanelRightManagement> panelRightManagement;
    Ref<FilterChemistryClub> filterClub;
    Ref<FilterChemistryNational> filterNational;
    // Holds the rows of the current type, hidden ones included, so a later filter can show them
    // again.
    std::vector<Ref<ItemManagement>> listItem;
    // Unset until the first row is selected, which building the list does by itself.
    Ref<ItemManagement> itemCurrent;
    // No type has the number -1, so the first call builds the list instead of returning early.
    int _type = -1;
    REFLECTED
};
