/*
 * Declares lookups of team roles by index, type or personality; each returns an optional, so
 * callers must handle a role that isn't found.
 */
#pragma once
#include "data/BaseRepository.h"
#include "data/PlayerRows.h"

class TeamRoleRepository : public TableRepository<TeamRole> {
public:
    static inline Ref<TeamRoleRepository> instance;
    void init() override { instance = this; }

    std::optional<TeamRole> GetTeamRoleInDbByIndex(int index);
    std::optional<TeamRole> GetListTeamRolesByTypeAndPersonality(int type, const std::string& personality);
    std::optional<TeamRole> GetTeamRoleInDbByPersonality(const std::string& personality);
};
