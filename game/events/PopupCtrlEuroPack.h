/*
 * Answers a request for a European pack player's details with a pending marker.
 */
#pragma once
#include "base/Pending.h"

struct PopupCtrlEuroPack {
    static void ShowPanelInforPlayer(int /*id*/) { PENDING(void(), "European pack: details of a player"); }
};
