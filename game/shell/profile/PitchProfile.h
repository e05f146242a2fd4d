/*
 * Declares the component that draws the pitch's cards for a formation and keeps the list they were
 * made from.
 */
#pragma once
#include "gameplan/SlotPick.h"
#include "ui/Layout.h"

// The first eleven on the profile's small pitch.
class PitchProfile : public Component {
public:
    void LoadPlayByFormation(int formationIndex);
    const DeckPlayers& GetCurrentFootballerList() const { return currentPlayerList; }

private:
    void AddPlayer(const PlayerFormationParse& slot, const PlayerFormation& player);
    Ref<Object> rootPlayers;
    Template pbPlayer;
    // Replaced by each LoadPlayByFormation; index i belongs to slot i.
    DeckPlayers currentPlayerList;
    REFLECTED
};
