#pragma once
#include "gameplan/SlotPick.h"
#include "players/cards/PlayerCardPitchHome.h"
#include "ui/Layout.h"

// Lays the whole squad out on a formation, and makes that the line-up of the home screens.
class PitchInTeamInfo : public Component {
public:
    void LoadPlayByFormation(int formationIndex);
    void ChangeFormation(int formationIndex);  // and remembers it

private:
    void FillPlayerToFormation(const Slots& slots);
    void AddPlayer(const PlayerFormationParse& slot, const std::shared_ptr<PlayerFormation>& player);

    Ref<Object> rootPlayers, rootPlayersTools;
    Template pbPlayer;
    DeckPlayers currentPlayerList;  // in slot order
    REFLECTED
};
