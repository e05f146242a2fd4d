/*
 * Both setters keep the given row for GetData; SetData2 draws the card from the squad's record
 * instead, so the player must be in the squad.
 */
#include "transfer/cards/CardTransferItem.h"

#include "data/players/FootballerRepository.h"
#include "players/cards/PlayerCardSquadlistScript.h"

COMPONENT(CardTransferItem, Component, FIELDS(card, imgDeactive, ChoicePanel) OPTIONAL(scale))

void CardTransferItem::SetData(const PlayersUse& playersUse) {
    PlayerUseData = playersUse;
    card->SetCardInfo(playersUse);
}

void CardTransferItem::SetData2(const PlayersUse& playersUse) {
    PlayerUseData = playersUse;
    card->SetCardInfo(FootballerRepository::GetFootballerInDbByID(playersUse.ID).value(), false);
}
