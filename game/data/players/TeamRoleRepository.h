#pragma once
#include "data/players/PlayerRows.h"
#include "data/store/BaseRepository.h"

class TeamRoleRepository : public TableRepository<TeamRole> {
public:
    static inline Ref<TeamRoleRepository> instance;
    void init() override { instance = this; }

    std::optional<TeamRole> GetTeamRoleInDbByIndex(int index);
    std::optional<TeamRole> GetListTeamRolesByTypeAndPersonality(int type, const std::string& personality);
    std::optional<TeamRole> GetTeamRoleInDbByPersonality(const std::string& personality);
};
