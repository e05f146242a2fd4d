/*
 * Answers a request for a player's details with PENDING, whatever the index.
 */
#include "players/PlayerInfoPopup.h"

#include "base/Pending.h"

COMPONENT(PlayerInfoPopup, Component)

void PlayerInfoPopup::SetDataFootballer(int /*ind*/, bool /*activeDot*/) { PENDING(void(), "details of a player"); }
