/*
 * Shows the squad's own record of a player, found by the row's ID, so he must be in the squad
 * before the card is filled.
 */
#include "transfer/PopupScoutingBuyed.h"

#include "data/players/FootballerRepository.h"
#include "players/cards/PlayerCardSquadlistScript.h"
#include "shell/screens/ScreenManager.h"

COMPONENT(PopupScoutingBuyed, Component, OPTIONAL(itemSquadlist) HANDLERS(GoToGamePlan))

void PopupScoutingBuyed::SetDataInGamePlanTraining(const PlayersUse& row) {
    if (itemSquadlist) itemSquadlist->SetCardInfo(FootballerRepository::instance->GetFootballerInDbByID(row.ID).value(), false);
}

void PopupScoutingBuyed::GoToGamePlan() { ScreenManager::Instance->ShowScreen("GamePlanScreen"); }
