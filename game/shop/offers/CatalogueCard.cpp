/*
 * Puts a player of the catalogue on a card by his ID; an unknown ID makes value() throw.
 */
#include "shop/offers/CatalogueCard.h"

#include "data/players/FootballerRepository.h"
#include "data/players/PlayerRepository.h"

void ShowCatalogueCard(PlayerCardSquadlistScript& card, int playerId) {
    if (card._Footballer().ID != playerId) card.SetCardInfo(PlayerRepository::GetPlayerWithID(playerId).value());
}

void ShowOwnedOrNot(PlayerCardSquadlistScript& card, int playerId) {
    ShowCatalogueCard(card, playerId);
    // Set even on an unchanged card, since the squad may have changed.
    card.ShowSelection(FootballerRepository::IsFootballerIDExist(playerId));
}
