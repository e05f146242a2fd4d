/*
 * Stores the role row of a squad card under the card's own id. Both ways of adding let
 * TeamRoleAdapter build the row and pass it to the inherited AddDataToTable; FootballerRepository
 * calls them while it adds a card.
 */
#include "data/players/FootballerTeamRoleRepository.h"

#include "data/players/TeamRoleAdapter.h"

std::vector<FootballerTeamRole> FootballerTeamRoleRepository::GetListFootballerTeamRoles() {
    return Database::Query<FootballerTeamRole>("SELECT * FROM FOOTBALLERTEAMROLE");
}

std::optional<FootballerTeamRole> FootballerTeamRoleRepository::GetFootballerTeamRoleByID(int ID) {
    return Database::First<FootballerTeamRole>("SELECT * FROM FOOTBALLERTEAMROLE WHERE ID =?", ID);
}

// idNew is passed beside the player because a duplicate card's id differs from the id of the
// player it was made from.
void FootballerTeamRoleRepository::AddPlayerToFootballerTeamRole(const PlayersUse& playerUse, int idNew) {
    AddDataToTable(TeamRoleAdapter::ConvertToTeamRoleByAddNew(playerUse, idNew));
}

void FootballerTeamRoleRepository::AddPlayerToFootballerTeamRoleForSaveLoad(int idNewPlayer, int type, int idRole,
                                                                            const std::string& point) {
    AddDataToTable(TeamRoleAdapter::ConvertToTeamRoleForSaveLoad(idNewPlayer, type, idRole, point));
}

void FootballerTeamRoleRepository::RemoveFootballer(int id) { Database::Execute("DELETE FROM FOOTBALLERTEAMROLE WHERE ID = ?", id); }
