/*
 * Keeps the players' skills in two tables of the same shape: Ability with the shipped values and
 * AbilityUse with those that training changes. Training loads the row from AbilityUse, raises its
 * skills, stores it and then passes it to PositionAttributeRepository for the ratings. Adding rows
 * never overwrites an id that is already there. The ratings of the whole catalogue can also be
 * computed anew from the skills.
 */
#include "data/players/AbilityRepository.h"

#include "data/players/FootballerRepository.h"
#include "data/players/PlayerRepository.h"
#include "data/players/PositionAttributeRepository.h"
#include "data/tables/TrainingLogic.h"

std::optional<AbilityUse> AbilityRepository::GetAbilityInDbByIndex(int index) {
    return Database::First<AbilityUse>("SELECT * FROM AbilityUse WHERE ID =?", index);
}

// Both tables are read into the same row type, so only the query tells which one a row came from.
std::optional<AbilityUse> AbilityRepository::GetAbilityInFromAbility(int index) {
    return Database::First<AbilityUse>("SELECT * FROM Ability WHERE ID =?", index);
}

std::vector<AbilityUse> AbilityRepository::GetAllAbility() { return Database::Query<AbilityUse>("SELECT * FROM AbilityUse"); }

std::vector<AbilityUse> AbilityRepository::GetAbilityInRange(int startId, int endId) {
    return Database::Query<AbilityUse>("SELECT * FROM AbilityUse WHERE ID BETWEEN ? AND ?", startId, endId);
}

void AbilityRepository::UpdateAbility(const Footballer& footballer, int idTrain) {
    AbilityUse ability = GetAbilityInDbByIndex(footballer.ID).value();
    // Raises just this one field and doesn't recompute the groups. The sum is made in 64 bits, so
    // that adding one can't overflow an int.
    Fields::Set(ability, idTrain, std::int64_t{Fields::Integer(ability, idTrain)} + 1);
    UpdateAbility(ability);
    // The -1 stands where UpdateAbilityLoad passes the level to reach; here the card's level goes
    // up by one.
    PositionAttributeRepository::UpgradePositionAttribute(footballer, ability, -1);
}

void AbilityRepository::UpdateAbilityNew(const Footballer& footballer, const AbilityUse::Skills& listPlusPoint) {
    AbilityUse ability = GetAbilityInDbByIndex(footballer.ID).value();
    // Keeps the groups as stored, since UpdateGroups overwrites them with the means of the skills.
    // The difference between the two is what was added to a group.
    const AbilityUse before = ability;
    ability.UpdateGroups();
    const AbilityUse means = ability;
    ability.AddToSkills(listPlusPoint);
    // Must run before the loop, which adds to the new means. A group stored as 70 with an old mean
    // of 66 and a new one of 68 ends at 68 + 4 = 72. A stored value below its mean adds nothing.
    ability.UpdateGroups();
    // What the Training House has added to a group stays on top of its mean.
    for (const auto group :
         {&AbilityUse::ATTACKING, &AbilityUse::TECHNICAL, &AbilityUse::CREATIVITY, &AbilityUse::DEFENDING, &AbilityUse::STAMINA})
        ability.*group += std::max(before.*group - means.*group, 0);
    UpdateAbility(ability);
    PositionAttributeRepository::UpgradePositionAttribute(footballer, ability, -1);
}

AbilityUse AbilityRepository::Trained(AbilityUse fresh, int level, const std::string& position) {
    // The increments depend on the level, so each level from 1 up is applied in turn. With level 0
    // only the groups are computed.
    for (int reached = 1; reached <= level; reached++) fresh.AddToSkills(TrainingLogic::GetListTrainByPosition(position, reached));
    fresh.UpdateGroups();
    return fresh;
}

void AbilityRepository::UpdateAbilityLoad(int idPlayer, int levelPlayer, const std::string& position) {
    const Footballer footballer = FootballerRepository::GetFootballerInDbByID(idPlayer).value();
    // The stored row must still hold untrained skills, because all levels are added on top of it.
    const AbilityUse ability = Trained(GetAbilityInDbByIndex(idPlayer).value(), levelPlayer, position);
    UpdateAbility(ability);
    // Passes the saved level itself, as the training is done again in one go.
    PositionAttributeRepository::UpgradePositionAttribute(footballer, ability, levelPlayer);
}

void AbilityRepository::UpdateAbility(const AbilityUse& abilityUse) { Database::Update(abilityUse); }

// Reads from Ability, but the update goes to AbilityUse, the table of the row type. An id without
// shipped values raises and changes nothing.
void AbilityRepository::UpdateAbilityBackNormal(int id) { UpdateAbility(GetAbilityInFromAbility(id).value()); }

void AbilityRepository::RemoveAbilityById(int id) { Database::Execute("DELETE FROM AbilityUse WHERE ID = ?", id); }

void AbilityRepository::AddDataToTableAbilityUse(const AbilityUse& row) {
    if (!GetAbilityInDbByIndex(row.ID)) Database::Insert(row);
}

void AbilityRepository::AddDataToTableAbility(const AbilityUse& row) {
    // The table is named because a plain insert would go to AbilityUse.
    if (!GetAbilityInFromAbility(row.ID)) Database::Insert(row, "Ability");
}

void AbilityRepository::SetTableData(const std::vector<AbilityUse>& listData) {
    for (const AbilityUse& row : listData) AddDataToTableAbilityUse(row);
}

// Each table is checked by itself, so an id that only one of them lacks is added there.
void AbilityRepository::AddAbilityIn2Table(const std::vector<AbilityUse>& listData) {
    for (const AbilityUse& row : listData) {
        AddDataToTableAbility(row);
        AddDataToTableAbilityUse(row);
    }
}

void AbilityRepository::ReReadData() {
    // Both tables hold the same ids in the same order.
    const std::vector<AbilityUse> abilities = GetAllAbility();
    std::vector<PlayersUse> players = PlayerRepository::GetListPlayer();
    for (std::size_t i = 0; i < abilities.size(); i++) {
        // Pairs the rows by position and not by id. at() raises if there are fewer players than
        // skills.
        PlayersUse& player = players.at(i);
        player.OVR = PositionAttributeRepository::CalculatorPositionAttributes(abilities[i], player.POSITION);
    }
    // Written once at the end, so an error in the loop leaves the stored ratings untouched.
    PlayerRepository::UpdateListPlayer(players);
}
