/*
 * Builds the team-role row of a card from the role that the player's TEAMROLEID names. New and
 * reset cards get freshly drawn starting points from FirstPoint, a loaded card keeps the points it
 * is given, and a card for display gets zeros. Where the role is looked up, a TEAMROLEID without a
 * row throws.
 */
#include "data/players/TeamRoleAdapter.h"

#include "base/Random.h"
#include "data/players/TeamRoleRepository.h"

namespace {
TeamRole RoleOf(const PlayersUse& playerUse) { return TeamRoleRepository::GetTeamRoleInDbByIndex(playerUse.TEAMROLEID).value(); }

// Five pairs of digits; a higher rank has drawn more of them before its personality.
std::string FirstPoint(const TeamRole& role) {
    if (role.ID == 0) return "0000000000";
    const auto draw = [] { return Random("team role").Between(0, 1) == 0 ? "01" : "10"; };
    std::string point;
    // Type 2 draws nothing and type 5 draws three pairs. For type 4, draws of 01 and 10 and a
    // personality of "10" make "011010", which is padded to "0110100000". The padding never
    // shortens a longer text.
    switch (role.TYPE) {
        case 1:
            return draw() + std::string("00000000");
        case 2:
        case 3:
        case 4:
        case 5:
            for (int i = 2; i < role.TYPE; i++) point += draw();
            point += role.PERSONALITY;
            point.resize(std::max<std::size_t>(point.size(), 10), '0');
            return point;
        default:
            return {};
    }
}
}  // namespace

FootballerTeamRole TeamRoleAdapter::ConvertToTeamRoleByAddNew(const PlayersUse& playerUse, int idNew) {
    const TeamRole role = RoleOf(playerUse);
    return {idNew, role.ID, role.TYPE, 0, FirstPoint(role)};
}

FootballerTeamRole TeamRoleAdapter::ConvertToTeamRoleForReset(const PlayersUse& playerUse, int level) {
    // This draws again, so a reset card may get other points than it had before.
    FootballerTeamRole row = ConvertToTeamRoleByAddNew(playerUse, playerUse.ID);
    row.LEVEL = level;
    return row;
}

FootballerTeamRole TeamRoleAdapter::ConvertToTeamRoleForSaveLoad(int idNewPlayer, int type, int idRole, const std::string& point) {
    return {idNewPlayer, idRole, type, 0, point};
}

FootballerTeamRole TeamRoleAdapter::ConvertToTeamRole(const PlayersUse& playerUse) {
    const TeamRole role = RoleOf(playerUse);
    return {playerUse.ID, role.ID, role.TYPE, 0, "0000000000"};
}
