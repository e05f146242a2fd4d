#pragma once
#include "data/players/PlayerRows.h"
#include "data/store/BaseRepository.h"

// The team role, star rank and training experience of each squad card.
class FootballerTeamRoleRepository : public TableRepository<FootballerTeamRole> {
public:
    static inline Ref<FootballerTeamRoleRepository> Instance;
    void init() override { Instance = this; }

    std::vector<FootballerTeamRole> GetListFootballerTeamRoles();
    std::optional<FootballerTeamRole> GetFootballerTeamRoleByID(int ID);
    void AddPlayerToFootballerTeamRole(const PlayersUse& playerUse, int idNew);
    void AddPlayerToFootballerTeamRoleForSaveLoad(int idNewPlayer, int type, int idRole, const std::string& point);
    void UpdateFootballerTeamRole(const FootballerTeamRole& fbTeamRole) { Database::Update(fbTeamRole); }
    void RemoveFootballer(int id);
    void DeleteTable() { Empty("FOOTBALLERTEAMROLE"); }
};
