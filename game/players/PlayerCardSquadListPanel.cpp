/*
 * Remembers the chosen card, passes the click on to it and shows its footballer in
 * SquadListScreen's right-hand panel.
 */
#include "players/PlayerCardSquadListPanel.h"

#include "players/SquadListScreen.h"

COMPONENT(PlayerCardSquadListPanel, Component, HANDLERS(SwapChoseCard, CloseCard))

void PlayerCardSquadListPanel::SwapChoseCard(Ref<PlayerCardSquadlistScript> other) {
    _currentPlayer = other;
    other->ClickToCard();
    SquadListScreen::Instance->panelRightInforCardSquadlist->SetData(other->_Footballer());
}
