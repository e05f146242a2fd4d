#pragma once
#include "base/Pending.h"
#include "base/Ref.h"

class PlayerCardSquadlistScript;

// The training screen's popups.
struct PopupTraining {
    static void ClosePopup() { PENDING(void(), "training: closing a popup"); }
    static void SortPlayers(int /*order*/) { PENDING(void(), "training: the order of the players to choose from"); }
    // The card that a rank-up uses up: unmarks the others of the list and remembers this one.
    static void ClickCard(const Ref<PlayerCardSquadlistScript>& /*card*/) { PENDING(void(), "training: the card for a rank-up"); }
};
