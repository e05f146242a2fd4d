/*
 * Looks up a card's team role and reads its effects from a string with one digit for each, at the
 * position of the enum value.
 */
#include "gameplan/TeamRoleEffect.h"

#include "data/players/FootballerTeamRoleRepository.h"
#include "data/players/TeamRoleRepository.h"

int TeamRoleLevel(int cardId, TeamRoleEffect effect) {
    const auto card = FootballerTeamRoleRepository::GetFootballerTeamRoleByID(cardId);
    const auto role = card ? TeamRoleRepository::GetTeamRoleInDbByIndex(card->TEAMROLEID) : std::nullopt;
    const auto digit = static_cast<std::size_t>(effect);
    if (!role || role->EFFECT.size() <= digit || role->EFFECT[digit] < '0' || role->EFFECT[digit] > '9') return 0;
    return role->EFFECT[digit] - '0';
}

int GetTeamRoleCaptain(int cardId) {
    // Levels 1, 2 and 3 add 2, 4 and 6.
    const int level = TeamRoleLevel(cardId, TeamRoleEffect::TeamSpirit);
    return level <= 3 ? level * 2 : 0;
}
