/*
 * Makes a card the current one, lets it mark itself and fills the side panel from its footballer;
 * the card must not be null.
 */
#include "players/squad/PlayerCardSquadListPanel.h"

#include "players/squad/SquadListScreen.h"

COMPONENT(PlayerCardSquadListPanel, Component, HANDLERS(SwapChoseCard, CloseCard))

void PlayerCardSquadListPanel::SwapChoseCard(Ref<PlayerCardSquadlistScript> other) {
    _currentPlayer = other;
    other->ClickToCard();
    SquadListScreen::Instance->panelRightInforCardSquadlist->SetData(other->_Footballer());
}
