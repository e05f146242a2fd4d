/*
 * Three handlers of the squad list's popups; none keeps any state, and each ends in a PENDING that
 * names what was asked for.
 */
#include "players/PopupSquadListController.h"

#include "base/Pending.h"

COMPONENT(PopupSquadListController, Component, HANDLERS(OpenPopup, OpenMergePopup, ClosePopupCompare))

void PopupSquadListController::OpenPopup() { PENDING(void(), "selling players"); }
void PopupSquadListController::OpenMergePopup() { PENDING(void(), "merging cards"); }
void PopupSquadListController::ClosePopupCompare() { PENDING(void(), "choosing a player to compare with"); }
