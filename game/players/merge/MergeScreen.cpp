/*
 * Lists the squad's cards for the merge and handles the clicks on them. LoadData fills the list
 * for a tier, and the container asks back for each card by its index. A click either gives the
 * reason why the card can't be merged or passes the card to PanelMerge, which keeps the selection
 * and marks the card through SetClick.
 */
#include "players/merge/MergeScreen.h"

#include "buildings/BuildingLogic.h"
#include "data/players/FootballerRepository.h"
#include "players/merge/MergeLogic.h"
#include "players/merge/PanelMerge.h"
#include "players/merge/PopupMergeController.h"
#include "players/squad/SquadSort.h"
#include "shell/screens/ScreenManager.h"
#include "shell/sound/SoundMaster.h"
#include "state/session/LocalCachingHome.h"

COMPONENT(MergeScreen, Component, FIELDS(container, tmpNumOfPlayers) HANDLERS(LoadData, Back))
COMPONENT(ClickMerge, Component, HANDLERS(Click))

int MergeScreen::GetNumberPlayer() { return static_cast<int>(FootballerRepository::GetListIDInTeam().size()); }

void MergeScreen::LoadData(int index) {
    playerID = SquadSort::LineUpIds(LocalCachingHome::ListMainFootballer, LocalCachingHome::ListSubFootballer);
    listFootballer = SquadSort::GetLineUp(FootballerRepository::GetListFootballer(), playerID, false);
    // The count is taken before the tier's filter, so it covers the whole list and not just the
    // cards shown.
    tmpNumOfPlayers->SetText(BuildingLogic::SquadCount(std::ssize(listFootballer)));
    if (index >= 0 && index < 3)
        std::erase_if(listFootballer, [&](const Footballer& player) { return player.OVR < MergeLogic::GetLowestCard(index + 1); });
    const auto canMerge = [this](const Footballer& player) {
        return player.OVR <= MergeLogic::highestCard && !SquadSort::IsIn(playerID, player.ID);
    };
    // Cards that can be merged come first, and both parts keep their order. The others stay in the
    // list, where a click on them explains why they can't be used.
    std::ranges::stable_partition(listFootballer, canMerge);
    // The function reads the members when a card is filled, so listFootballer must stay in step
    // with the count given to Show.
    container->fill = [this](PlayerCardSquadlistScript& card, int i) {
        const Footballer& player = listFootballer.at(i);
        card.SetCardInfoSquadlist(player, i, SquadSort::IsIn(playerID, player.ID));
    };
    container->ScrollToTop();
    container->Show(static_cast<int>(listFootballer.size()));
}

void MergeScreen::ResetAfterCloseMerge() { container->Clear(); }

void MergeScreen::Back() {
    SoundMaster::SoundClick(UiSound::Back);
    ScreenManager::Instance->HideAll();
}

void ClickMerge::SetClick(bool value) {
    isClick = value;
    Card().ShowSelection(value);
}

void ClickMerge::Click() {
    SoundMaster::SoundClick();
    // The reasons are checked in this order, and the first that applies is the one shown.
    if (Card().IsInLineUp()) return PopupMergeController::instance->ActiveInLine();
    if (GetFootballer().OVR > MergeLogic::highestCard) return PopupMergeController::instance->ActiveTooStrong();
    if (MergeScreen::GetNumberPlayer() < MergeLogic::fewestPlayers) return PopupMergeController::instance->ActiveNotEnough24();
    PanelMerge& panel = *PanelMerge::instance;
    // isClick isn't changed here: the panel does that through SetClick. With four cards chosen, a
    // click on another card does nothing, but a chosen one can still be taken out.
    if (isClick)
        panel.RemoveSlotMerge(*this);
    else if (!panel.CheckFull())
        panel.AddSlotMerge(*this);
}
