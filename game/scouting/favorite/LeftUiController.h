// The picker's left side: clubs, nations or leagues, of which one may narrow the candidates.
#pragma once
#include "scouting/data/GachaPools.h"
#include "ui/Button.h"
#include "ui/lists/LongList.h"

class DropDownMenu;

class TypeItemSelect : public Component {
public:
    void SetDataItem(int itemId, int type, bool isChosen);
    int ID() const { return id; }

private:
    int id = 0;
    Ref<Image> imgItem;
    Ref<Text> txtName;
    REFLECTED
};

class LeftUiController : public Component {
public:
    Event<const PlayerPool&> onNarrowed;

    void SetDataListPlayer(PlayerPool list);  // and begins with the clubs
    void OnChosenType(int type);
    void OnSelectType(Ref<TypeItemSelect> item);  // the chosen one again shows everybody
    void ClickFilter(int group);                  // a league of clubs or a continent of nations; it leaves the candidates alone

private:
    void ShowGroup(int group);

    PlayerPool listPlayerUses;
    int Type = -1;
    std::optional<int> currentItemSelect;
    Ref<DropDownMenu> filterClub, filterNational;
    Ref<LongList> listItem;
    REFLECTED
};
