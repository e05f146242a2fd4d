/*
 * Shows one player on whichever of two cards the popup has, the market's or the squad's; either
 * may be absent. Its buttons lead to the game plan, one of them with a sound of its own.
 */
#include "transfer/popups/PopupScoutingBuyed.h"

#include "data/players/FootballerRepository.h"
#include "players/cards/PlayerCardSquadlistScript.h"
#include "shell/screens/ScreenManager.h"
#include "shell/sound/SoundMaster.h"
#include "transfer/cards/CardTransferItem.h"

COMPONENT(PopupScoutingBuyed, Component, OPTIONAL(itemBuyed, itemSquadlist) HANDLERS(ClickBtnEdit, GoToGamePlan))

void PopupScoutingBuyed::SetDataBuyedPopup(const PlayersUse& row) {
    if (itemBuyed) itemBuyed->SetData(row);
}

void PopupScoutingBuyed::SetDataInGamePlanTraining(const PlayersUse& row) {
    // Just the id of the row is used here: the squad's card needs the footballer, and value()
    // throws if there is none with that id.
    if (itemSquadlist) itemSquadlist->SetCardInfo(FootballerRepository::GetFootballerInDbByID(row.ID).value(), false);
}

void PopupScoutingBuyed::ClickBtnEdit() {
    SoundMaster::SoundClick(UiSound::Reward);
    GoToGamePlan();
}

void PopupScoutingBuyed::GoToGamePlan() { ScreenManager::Instance->ShowScreen("GamePlanScreen"); }
