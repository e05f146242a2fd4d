#pragma once
#include "state/session/DeckRecords.h"

// The quick build of a match: the best eleven out of the 23 of deck 1, or of the match once it has begun, with their roles. Whoever is in
// the match keeps his condition, whoever was substituted stays off, and no more come on than still may. Nothing is saved.
DeckDataMatch AutoPitchDeckRole(DeckDataMatch deck);
