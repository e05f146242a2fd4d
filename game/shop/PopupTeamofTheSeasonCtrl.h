/*
 * Offers a static call that takes an id and needs no object.
 */
#pragma once
#include "base/Pending.h"

struct PopupTeamofTheSeasonCtrl {
    static void ShowPanelInforPlayer(int /*id*/) { PENDING(void(), "team of the season: details of a player"); }
};
