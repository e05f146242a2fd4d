#pragma once
#include "state/session/DeckRecords.h"

// The quick build of a match: the best eleven out of the 23 of deck 1, with their roles. Whoever is in the match keeps his condition,
// and whoever was substituted stays off. Nothing is saved.
DeckDataMatch AutoPitchDeckRole(DeckDataMatch deck);
