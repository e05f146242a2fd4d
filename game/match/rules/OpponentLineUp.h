#pragma once
#include "data/lineup/LineUp.h"

// The opponent's eleven, in slot order and rated for their slots, and his bench. Their condition is drawn.
std::pair<MatchPlayers, MatchPlayers> OpponentLineUp();
MatchPlayers OpponentInNormalForm();  // his eleven alone
