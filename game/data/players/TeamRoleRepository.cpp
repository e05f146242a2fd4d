/*
 * Looks up single team roles by ID, by personality, or by type and personality together. Each
 * lookup gives an empty optional when no row matches.
 */
#include "data/players/TeamRoleRepository.h"

std::optional<TeamRole> TeamRoleRepository::GetTeamRoleInDbByIndex(int index) {
    return Database::First<TeamRole>("SELECT * FROM TeamRole WHERE ID =?", index);
}

std::optional<TeamRole> TeamRoleRepository::GetListTeamRolesByTypeAndPersonality(int type, const std::string& personality) {
    // Despite the plural name this gives one role. The query sets no order, so the pair should be
    // unique for a predictable result.
    return Database::First<TeamRole>("SELECT * FROM TeamRole WHERE TYPE = ? AND PERSONALITY = ?", type, personality);
}

std::optional<TeamRole> TeamRoleRepository::GetTeamRoleInDbByPersonality(const std::string& personality) {
    return Database::First<TeamRole>("SELECT * FROM TeamRole WHERE PERSONALITY = ?", personality);
}
