/*
 * Shows the cards about to be used up, clearing the container first so that those of an earlier
 * question don't stay.
 */
#include "training/rankup/PopupConfirmRankUp.h"

#include "players/cards/PlayerCardSquadlistScript.h"

COMPONENT(PopupConfirmRankUp, Component, FIELDS(container, item))

void PopupConfirmRankUp::LoadData(const std::vector<Footballer>& cards) {
    container->DestroyChildren();
    for (const Footballer& card : cards) item.Make<PlayerCardSquadlistScript>(container.Get())->SetCardInfo(card, false);
}
