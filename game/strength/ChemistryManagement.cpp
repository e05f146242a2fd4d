/*
 * Runs the screen that lists what can fill a slot and shows the selected entry in the panel beside
 * it. Changing the type rebuilds the rows, and a filter only hides some of them, so ticks and
 * selection survive it. Rows and drop-downs report back through the shared Instance, and a
 * selection reaches the panel through Choose. InitData has to come first, because filtering and
 * reloading expect a selected row.
 */
#include "strength/ChemistryManagement.h"

#include "base/Numbers.h"
#include "coach/CoachManagerScreen.h"
#include "shell/sound/SoundMaster.h"
#include "state/wallet/FinancePreferConfig.h"
#include "strength/ChemistryGroups.h"
#include "strength/ChemistryLook.h"
#include "ui/lists/ScrollView.h"

COMPONENT(ItemManagement, Component, FIELDS(imgItem, txtName, objTick, objChosen) HANDLERS(ClickItem))
COMPONENT(ChemistryManagement, Component,
          FIELDS(txtNumberBond, listImgButton, pbItemManagement, objContainerManagement, panelRightManagement, filterClub, filterNational)
              HANDLERS(ClickButtonType, OnCloseScreen))

void ItemManagement::SetDataItem(int id, int type, bool isUsed) {
    _id = id;
    _type = type;
    imgItem->SetPicture(ChemistryLook::GetPicture(type, id));
    txtName->SetText(ChemistryLook::GetName(type, id));
    SetUsed(isUsed);
}
void ItemManagement::SetUsed(bool isUsed) {
    _isUsed = isUsed;
    objTick->SetActive(isUsed);
}
void ItemManagement::ClickItem() {
    SoundMaster::SoundClick();
    ChemistryManagement::Instance->Choose(*this);
}

void ChemistryManagement::InitData(int type, int id) {
    LoadUpUI();
    ClickTypeChemistry(type, id);
}

void ChemistryManagement::LoadUpUI() { txtNumberBond->SetText(N0(FinancePreferConfig::GetBondChemistry())); }

FilterChemistryClub& ChemistryManagement::CurrentFilter() const { return _type == Chemistry::Club ? *filterClub : *filterNational; }

void ChemistryManagement::ClickTypeChemistry(int type, int id) {
    // The current type isn't built again, so its filter and selection stay as they are.
    if (type == _type) return;
    _type = type;
    filterClub->object().SetActive(type == Chemistry::Club);
    filterNational->object().SetActive(type == Chemistry::National);
    // Leagues have no drop-down, and CurrentFilter would give the nations' one for them.
    if (type != Chemistry::League) CurrentFilter().SetDefalut();
    listImgButton->Select(type);

    objContainerManagement->DestroyChildren();
    listItem.clear();
    const std::vector<int> chosen = Chemistry::GetChosen(type);
    Ref<ItemManagement> first;
    for (const int each : ChemistryGroups::Members(type)) {
        const auto item = listItem.emplace_back(pbItemManagement.Make<ItemManagement>(objContainerManagement.Get()));
        item->SetDataItem(each, type, std::ranges::find(chosen, each) != chosen.end());
        // The first row is the fallback until the wanted id turns up. The id -1 matches none,
        // since the lists hold -2 and the ids from 1.
        if (!first || each == id) first = item;
    }
    first->ClickItem();
    objContainerManagement->FindAbove<ScrollView>()->ScrollTo(first->object());
}

void ChemistryManagement::Choose(ItemManagement& item) {
    if (itemCurrent) itemCurrent->SetChosen(false);
    itemCurrent = item;
    item.SetChosen(true);
    panelRightManagement->SetData(_type, item.ID());
}

// An empty list of ids shows all rows. The selection moves only if its row was hidden and another
// is visible; otherwise the panel keeps what it shows.
void ChemistryManagement::Filter(int type, const std::vector<int>& ids) {
    if (type != _type) return;
    for (const auto& item : listItem) item->object().SetActive(ids.empty() || std::ranges::find(ids, item->ID()) != ids.end());
    objContainerManagement->FindAbove<ScrollView>()->ScrollToStart();
    const auto first = std::ranges::find_if(listItem, [](const auto& item) { return item->object().IsActive(); });
    if (!itemCurrent->object().IsActive() && first != listItem.end()) Choose(**first);
}

void ChemistryManagement::LoadAgain() {
    LoadUpUI();
    if (_type != Chemistry::League) CurrentFilter().SetUsed();
    const std::vector<int> chosen = Chemistry::GetChosen(_type);
    for (const auto& item : listItem) item->SetUsed(std::ranges::find(chosen, item->ID()) != chosen.end());
    // Selecting the same row again makes the panel take its data anew, now that the slots differ.
    itemCurrent->ClickItem();
}

void ChemistryManagement::OnCloseScreen() {
    SoundMaster::SoundClick(UiSound::Back);
    // The type is read while this screen still exists, so that the coach screen can open on it.
    CoachManagerScreen::Instance->OnOpenScreen(3, _type);
    object().Destroy();
    CoachManagerScreen::Instance->SetTopUiBond();
}
