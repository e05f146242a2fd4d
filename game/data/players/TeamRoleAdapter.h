#pragma once
#include "data/players/PlayerRows.h"

// Makes the team-role rows of cards.
struct TeamRoleAdapter {
    static FootballerTeamRole ConvertToTeamRoleByAddNew(const PlayersUse& playerUse, int idNew);
    static FootballerTeamRole ConvertToTeamRoleForReset(const PlayersUse& playerUse, int level);
    static FootballerTeamRole ConvertToTeamRoleForSaveLoad(int idNewPlayer, int type, int idRole, const std::string& point);
    // Only to show the stars of a player the user doesn't own.
    static FootballerTeamRole ConvertToTeamRole(const PlayersUse& playerUse);
};
