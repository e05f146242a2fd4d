// The first way to pick a line-up: by the players' own positions alone.
#pragma once
#include "gameplan/SlotPick.h"

class Pitch;

namespace PlainPick {
// Fills pitch, bench and reserves of the home cache, and tells its listeners. Each slot, in the order given, takes the first player of
// its role or a later one; for deck 1 never one of the two cards of the onboarding. False, and no change, if a slot stays empty.
bool AutoPickDeck(const Slots& listFormation, bool isDeck1);

// The players with their rating at a role as `temp`: all of them, or only those of that role's line.
DeckPlayers CalculateListOvrPosition1(DeckPlayers playerFormations, int idxRole);
DeckPlayers CalculateListRangePosition(DeckPlayers playerFormations, int idxRole);

// Lays the home cache's line-up out, with its reserves read afresh from the squad.
void FillDeck1Ver2DontUpdateEvent(Pitch& pitch);
}  // namespace PlainPick
