/*
 * Declares the lookups of team roles, each of which returns at most one row.
 */
#pragma once
#include "data/players/PlayerRows.h"
#include "data/store/BaseRepository.h"

class TeamRoleRepository : public TableRepository<TeamRole> {
public:
    static std::optional<TeamRole> GetTeamRoleInDbByIndex(int index);
    static std::optional<TeamRole> GetListTeamRolesByTypeAndPersonality(int type, const std::string& personality);
    /* The type plays no part here, so roles of different types with the same personality compete
       for the one result. */
    static std::optional<TeamRole> GetTeamRoleInDbByPersonality(const std::string& personality);
};
