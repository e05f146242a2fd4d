#include "shop/offers/CatalogueCard.h"

#include "data/players/PlayerRepository.h"
#include "players/cards/PlayerCardSquadlistScript.h"

COMPONENT(CatalogueCard, Component)

void CatalogueCard::Show(int playerId) {
    if (std::exchange(id, playerId) == playerId) return;
    Find<PlayerCardSquadlistScript>()->SetCardInfo(PlayerRepository::instance->GetPlayerWithID(playerId).value());
}

void CatalogueCard::ActiveOwned(bool isOwned) { Find<PlayerCardSquadlistScript>()->ShowSelection(isOwned); }
