/*
 * Gives access to the role rows by card id, so two cards of one player can differ in role, stars
 * and experience.
 */
#pragma once
#include "data/players/PlayerRows.h"
#include "data/store/BaseRepository.h"

// The team role, star rank and training experience of each squad card.
class FootballerTeamRoleRepository : public TableRepository<FootballerTeamRole> {
public:
    static std::vector<FootballerTeamRole> GetListFootballerTeamRoles();
    static std::optional<FootballerTeamRole> GetFootballerTeamRoleByID(int ID);
    static void AddPlayerToFootballerTeamRole(const PlayersUse& playerUse, int idNew);
    static void AddPlayerToFootballerTeamRoleForSaveLoad(int idNewPlayer, int type, int idRole, const std::string& point);
    // Writes the whole row, so change one that was read before.
    static void UpdateFootballerTeamRole(const FootballerTeamRole& fbTeamRole) { Database::Update(fbTeamRole); }
    // An id without a row is no error.
    static void RemoveFootballer(int id);
};
