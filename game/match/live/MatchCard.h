#pragma once
#include "players/cards/PlayerCardPitchHome.h"

// The user may own a player of the other side, so the side is never guessed from an id.
inline void FillMatchCard(PlayerCardPitchHome& card, const PlayerMatch& player, bool isUsers) {
    isUsers ? card.SetDataPlayerInMatch(player, true) : card.SetDataPlayerInMatchOtherTeam(player, true);
}
