#pragma once
#include "data/lineup/LineUp.h"
#include "data/players/PlayerRows.h"

// Makes the players of line-ups out of rows. The other rows of the same player must be there.
struct PlayerFormationAdapter {
    // A squad card.
    static std::shared_ptr<PlayerFormation> ConvertToPlayerFormation(const Footballer& footballer);
    static DeckPlayers ConvertListFootballerToListPlayerFormation(const std::vector<Footballer>& footballers);
    static std::shared_ptr<PlayerFormation> ConvertToPlayerFormationNotTeamRole(const Footballer& footballer);
    static DeckPlayers ConvertListFootballerToListPlayerFormationNotTeamRole(const std::vector<Footballer>& footballers);
    // A player of the catalogue: opponents and cards not owned.
    static std::shared_ptr<PlayerFormation> ConvertToPlayerFormation(const PlayersUse& playerUse, bool otherTeam);
    static DeckPlayers ConvertListFootballerToListPlayerFormation(const std::vector<PlayersUse>& playersList, bool otherTeam);

    // "A" 0, "B" 1, "C" 2, anything else 3.
    static int SetCondition(int id);
};
