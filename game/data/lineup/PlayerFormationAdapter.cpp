/*
 * Builds line-up players from two kinds of rows, squad cards and catalogue players. FromRow fills
 * what both share, FromCard adds a card's own values and the pick's score, and the public methods
 * add the team role where it is wanted. ConvertAll turns lists into decks in the same order.
 * Ability and information rows must exist for each player, and the team role row too for the full
 * card conversion, because a missing one makes value() throw.
 */
#include "data/lineup/PlayerFormationAdapter.h"

#include "data/lineup/ERole.h"
#include "data/players/AbilityRepository.h"
#include "data/players/FootballerTeamRoleRepository.h"
#include "data/players/InformationRepository.h"

namespace {
// What both kinds of rows have in common.
template <class Row>
std::shared_ptr<PlayerFormation> FromRow(const Row& row) {
    auto player = std::make_shared<PlayerFormation>();
    // The display name fills both name fields.
    player->_id = row.ID;
    player->_name = player->_displayName = row.DISPLAYNAME;
    player->_position = row.POSITION;
    player->_role = RoleOf(row.POSITION);
    player->imageId = row.IMAGEID;
    player->_attribute = row.OVR;
    player->_number = row.NUMBER;
    // Nobody stands on the pitch yet. The default 0 would mean goalkeeper, so -1 has to be set
    // here.
    player->roleInPitch = -1;
    player->stamina = static_cast<float>(AbilityRepository::GetAbilityInDbByIndex(row.ID).value().STAMINA);
    player->condition = PlayerFormationAdapter::SetCondition(row.ID);
    player->idOrigin = row.IDORIGIN;
    return player;
}

// The automatic pick leaves each card's score in RELEASEFEE, in which the overall rating counts by this share.
std::shared_ptr<PlayerFormation> FromCard(const Footballer& footballer, float ratingShare) {
    auto player = FromRow(footballer);
    player->_teamSpirit = footballer.TEAMSPIRIT;
    player->temp = footballer.RELEASEFEE;
    // Takes the rating's share out of the score and leaves the part that is equal for every slot.
    // With a score of 80 and a rating of 70, a share of 0.6 leaves 38 and a share of 0.7 leaves
    // 31.
    player->tempPointSub = footballer.RELEASEFEE - ratingShare * static_cast<float>(footballer.OVR);
    player->level = footballer.LEVEL;
    return player;
}

template <class Row, class Convert>
DeckPlayers ConvertAll(const std::vector<Row>& rows, Convert convert) {
    DeckPlayers players;
    for (const Row& row : rows) players.push_back(convert(row));
    return players;
}
}  // namespace

std::shared_ptr<PlayerFormation> PlayerFormationAdapter::ConvertToPlayerFormation(const Footballer& footballer) {
    // Read first, so a card without a team role row fails before any player is built.
    const FootballerTeamRole role = FootballerTeamRoleRepository::GetFootballerTeamRoleByID(footballer.ID).value();
    auto player = FromCard(footballer, 0.6f);
    player->type = role.TYPE;
    player->roleID = role.TEAMROLEID;
    player->point = role.POINT;
    return player;
}

DeckPlayers PlayerFormationAdapter::ConvertListFootballerToListPlayerFormation(const std::vector<Footballer>& footballers) {
    // The lambda picks the overload for cards, since the bare name is ambiguous as a template
    // argument.
    return ConvertAll(footballers, [](const Footballer& row) { return ConvertToPlayerFormation(row); });
}

std::shared_ptr<PlayerFormation> PlayerFormationAdapter::ConvertToPlayerFormationNotTeamRole(const Footballer& footballer) {
    // The share is 0.7 here, against 0.6 with a team role, and type, roleID and point keep their
    // defaults.
    return FromCard(footballer, 0.7f);
}

DeckPlayers PlayerFormationAdapter::ConvertListFootballerToListPlayerFormationNotTeamRole(const std::vector<Footballer>& footballers) {
    return ConvertAll(footballers, ConvertToPlayerFormationNotTeamRole);
}

std::shared_ptr<PlayerFormation> PlayerFormationAdapter::ConvertToPlayerFormation(const PlayersUse& playerUse, bool /*otherTeam*/) {
    // Both values of otherTeam give the same player. Score, level and team spirit stay 0.
    return FromRow(playerUse);
}

DeckPlayers PlayerFormationAdapter::ConvertListFootballerToListPlayerFormation(const std::vector<PlayersUse>& playersList, bool otherTeam) {
    return ConvertAll(playersList, [otherTeam](const PlayersUse& row) { return ConvertToPlayerFormation(row, otherTeam); });
}

int PlayerFormationAdapter::SetCondition(int id) {
    const std::string letter = InformationRepository::GetInformationByID(id).value().CONDITION;
    return letter == "A" ? 0 : letter == "B" ? 1 : letter == "C" ? 2 : 3;
}
