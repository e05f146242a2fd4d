/*
 * Keeps the full candidate list and reports through onNarrowed which part of it is to be shown. A
 * tab sets Type, a filter's group decides which ids are listed, and a tapped row sets or clears
 * currentItemSelect. Narrowing starts from listPlayerUses each time, so choices don't pile up.
 */
#include "scouting/favorite/LeftUiController.h"

#include "scouting/favorite/Candidates.h"
#include "shell/frames/DropDownMenu.h"
#include "shell/sound/SoundMaster.h"
#include "strength/ChemistryGroups.h"
#include "strength/ChemistryLook.h"
#include "ui/Text.h"

COMPONENT(TypeItemSelect, Component, FIELDS(imgItem, txtName))
COMPONENT(LeftUiController, Component, FIELDS(filterClub, filterNational, listItem) HANDLERS(OnChosenType, OnSelectType, ClickFilter))

void TypeItemSelect::SetDataItem(int itemId, int type, bool isChosen) {
    id = itemId;
    imgItem->SetPicture(ChemistryLook::GetPicture(type, id));
    txtName->SetText(ChemistryLook::GetName(type, id));
    Find<Button>()->SetLook(isChosen ? "wishChoiceChosen" : "wishChoice");
}

void LeftUiController::SetDataListPlayer(PlayerPool list) {
    listPlayerUses = std::move(list);
    onNarrowed.Raise(listPlayerUses);
    OnChosenType(Chemistry::Club);
}

void LeftUiController::OnChosenType(int type) {
    // Type starts at -1, so the first call gets past this check and fills the list.
    if (std::exchange(Type, type) == type) return;
    // The old choice is an id of the old type and would mean something else under the new one, so
    // it is dropped and everybody is shown again.
    if (std::exchange(currentItemSelect, std::nullopt)) onNarrowed.Raise(listPlayerUses);
    filterClub->object().SetActive(type == Chemistry::Club);
    filterNational->object().SetActive(type == Chemistry::National);
    for (const auto& filter : {filterClub, filterNational}) filter->Select(0);
    ShowGroup(0);
}

void LeftUiController::ClickFilter(int group) {
    SoundMaster::SoundClick();
    ShowGroup(group);
}

void LeftUiController::ShowGroup(int group) {
    const std::vector<int> ids = ChemistryGroups::Members(Type, group);
    listItem->Clear();
    // The ids are copied into the filler because rows are filled after this method's own list is
    // gone.
    listItem->Show<TypeItemSelect>(std::ssize(ids), [this, ids](TypeItemSelect& item, int i) {
        const int id = ids.at(i);
        item.SetDataItem(id, Type, id == currentItemSelect);
    });
    listItem->ScrollToTop();
}

void LeftUiController::OnSelectType(Ref<TypeItemSelect> item) {
    SoundMaster::SoundClick();
    currentItemSelect = item->ID() == currentItemSelect ? std::nullopt : std::optional(item->ID());
    listItem->Refill();
    onNarrowed.Raise(currentItemSelect ? Candidates::Of(listPlayerUses, Type, *currentItemSelect) : listPlayerUses);
}
