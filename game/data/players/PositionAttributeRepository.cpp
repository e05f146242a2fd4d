/*
 * Reads, computes and writes the players' ratings, one column for each position, with the
 * position's bonus in a column of the same name plus S. Calculations work on PositionAttributeUse,
 * while PositionAttribute keeps the values to which a row can return. Both recalculations load the
 * row, replace the rating of each name in RoleNames through TrainingLogic and store it with one
 * update. They need the player's row to exist and throw without it.
 */
#include "data/players/PositionAttributeRepository.h"

#include "base/Log.h"
#include "data/players/FootballerRepository.h"
#include "data/players/PlayerRepository.h"
#include "data/store/SqlQueryUtils.h"
#include "data/tables/LogicAutoPick.h"
#include "data/tables/TrainingLogic.h"
#include "state/session/DeckRatings.h"

std::optional<PositionAttributeUse> PositionAttributeRepository::GetPositionAttributeByID(int id) {
    return Database::First<PositionAttributeUse>("SELECT * FROM PositionAttributeUse WHERE ID =?", id);
}

std::optional<PositionAttributeUse> PositionAttributeRepository::GetPositionAttributeByIDFromPositionAttribute(int id) {
    return Database::First<PositionAttributeUse>("SELECT * FROM PositionAttribute WHERE ID =?", id);
}

std::vector<PositionAttributeUse> PositionAttributeRepository::GetPositionAttributeInRange(int startId, int endId) {
    // BETWEEN includes both startId and endId.
    return Database::Query<PositionAttributeUse>("SELECT * FROM PositionAttributeUse WHERE ID BETWEEN ? AND ?", startId, endId);
}

std::vector<PositionAttributeUse> PositionAttributeRepository::GetAttributeByIDS(const std::vector<int>& ids) {
    return Database::Query<PositionAttributeUse>(SqlQueryUtils::SelectTableWithIds("PositionAttributeUse", "ID", ids));
}

int PositionAttributeRepository::GetPositionAttributeByID(int id, ERole _role) {
    const std::string role(RoleName(_role));
    Log::Info(role);
    // A column name can't be bound as a parameter, so the role goes into the text as a quoted
    // name, and only the id is bound.
    const auto rating = Database::Scalar<int>("SELECT " + Database::Quoted(role) + " FROM PositionAttributeUse WHERE ID =?", id);
    Log::Info(std::to_string(rating));
    return rating;
}

std::vector<PositionAttributeUse> PositionAttributeRepository::GetListPlayerByTeamID(ERole role, int id) {
    return Database::Query<PositionAttributeUse>(SqlQueryUtils::SelectOVRByRole(RoleName(role), id));
}

int PositionAttributeRepository::CalculatorFirstAttribute(const AbilityUse& abilityUse, const std::string& position, const std::string&) {
    // The unnamed last parameter has no effect on the result.
    return TrainingLogic::GetRating(position, abilityUse.GetSkills());
}

int PositionAttributeRepository::CalculatorAttribute(const AbilityUse& abilityUse, const std::string& position,
                                                     const std::string& positionOrigin, int bonus, int level) {
    const int rating = TrainingLogic::GetRating(position, abilityUse.GetSkills(), bonus);
    // UpgradePositionAttribute comes through here once for each role, and only the call for the
    // card's own position may write to the squad and catalogue rows. Without this test, the last
    // role in the loop would decide the overall rating.
    if (position == positionOrigin) {
        FootballerRepository::UpdateOvrFootballer(abilityUse.ID, rating, level);
        PlayerRepository::UpdateOvrPlayer(abilityUse.ID, rating);
    }
    return rating;
}

void PositionAttributeRepository::UpgradePositionAttribute(const Footballer& footballer, const AbilityUse& upgradeAbilityUse, int level) {
    DeckRatings::Together([&] {
        PositionAttributeUse ratings = GetPositionAttributeByID(upgradeAbilityUse.ID).value();
        for (const std::string_view name : RoleNames) {
            const std::string role(name);
            const int bonus = ratings.GetValue(role + "S");
            Fields::Set(ratings, role, std::int64_t{CalculatorAttribute(upgradeAbilityUse, role, footballer.POSITION, bonus, level)});
        }
        // Until this update the new ratings exist only in the local copy, so the row is written
        // once, after all roles are done.
        Database::Update(ratings);
    });
}

int PositionAttributeRepository::CalculatorPositionAttributes(const AbilityUse& abilityUse, const std::string& role) {
    PositionAttributeUse ratings = GetPositionAttributeByID(abilityUse.ID).value();
    for (const std::string_view name : RoleNames) {
        const std::string position(name);
        // The sum starts from the skills and not from the stored rating, so running this again
        // doesn't add the bonus twice. With 70 from the skills and 3 in the S column, 73 is
        // stored.
        const int rating = CalculatorFirstAttribute(abilityUse, position, role) + ratings.GetValue(position + "S");
        Fields::Set(ratings, position, std::int64_t{rating});
    }
    Database::Update(ratings);
    // Read from the changed copy, so the result includes the bonus.
    return ratings.GetValue(role);
}

float PositionAttributeRepository::GetPointInSubPos(const Footballer& footballer) {
    const PositionAttributeUse ratings = GetPositionAttributeByID(footballer.ID).value();
    const std::vector<int> best = ratings.GetValues(LogicAutoPick::SubPos.at(footballer.POSITION));
    // The weights add up to 0.8, so the result serves to compare cards and isn't a rating itself.
    // With 80 and 78 as the first two values and an OVR of 82 it is 8 + 7.8 + 49.2 = 65. Fewer
    // than two values throw, and further ones don't count.
    return 0.1f * static_cast<float>(best.at(0)) + 0.1f * static_cast<float>(best.at(1)) + 0.6f * static_cast<float>(footballer.OVR);
}

void PositionAttributeRepository::AddDataToTablePositionAttribute(const std::vector<PositionAttributeUse>& positionAttributes) {
    // The lookup comes right before each insert, so a second row with the same ID within the list
    // is skipped too.
    for (const PositionAttributeUse& row : positionAttributes)
        if (!GetPositionAttributeByIDFromPositionAttribute(row.ID)) Database::Insert(row, "PositionAttribute");
}

void PositionAttributeRepository::AddPositionAttributein2Table(const std::vector<PositionAttributeUse>& listData) {
    // The working table gets every row without a check for existing IDs; only the second step has
    // one.
    SetTableData(listData);
    AddDataToTablePositionAttribute(listData);
}

void PositionAttributeRepository::UpdateNewPos(const std::vector<PositionAttributeUse>& listData) {
    for (const PositionAttributeUse& row : listData) {
        Database::Update(row);
        // The old row has to go before the insert below, which skips IDs that are still in the
        // table and would leave the old values there.
        Database::Delete(row, "PositionAttribute");
    }
    AddDataToTablePositionAttribute(listData);
}

void PositionAttributeRepository::UpdateListPlayers(const std::vector<int>& playerIds) {
    for (const int id : playerIds)
        if (const auto row = GetPositionAttributeByID(id)) Database::Update(*row);
}

void PositionAttributeRepository::UpdatePositionAttributeUseBackNormal(int id) {
    // The row is read from PositionAttribute but written to the working table, as Update is given
    // no other table name. An ID without a row there throws.
    Database::Update(GetPositionAttributeByIDFromPositionAttribute(id).value());
}

void PositionAttributeRepository::RemovePositionAttributeUseById(int id) {
    Database::Execute("DELETE FROM PositionAttributeUse WHERE ID = ?", id);
}
