/*
 * Opens the comparison from a player's details and fills it anew each time, once it is active.
 */
#include "transfer/popups/PopuplayerInforTransfer.h"

#include "players/details/ComparePlayerPanel.h"

COMPONENT(PopuplayerInforTransfer, Component, FIELDS(objPopupCompare) HANDLERS(OpenPopupCompare))

void PopuplayerInforTransfer::OpenPopupCompare() {
    objPopupCompare->object().SetActive(true);
    objPopupCompare->FillAgain();
}
