#pragma once
#include "players/cards/PlayerCardSquadlistScript.h"

// A player of the catalogue on a list card, as offers show him. A card that shows him already is left alone.
void ShowCatalogueCard(PlayerCardSquadlistScript& card, int playerId);
// The same, with a mark if he is in the squad.
void ShowOwnedOrNot(PlayerCardSquadlistScript& card, int playerId);
