/*
 * Keeps the level and upgrade state of each of the user's buildings. SetNewData creates the rows,
 * BeginUpgrade marks one as running, and UpdateResult raises its level and clears the mark. Both
 * changes need an existing row, since value() throws without one.
 */
#include "data/club/PlayerBuildingRepository.h"

#include "base/Log.h"
#include "data/tables/TypeBuilding.h"

void PlayerBuildingRepository::SetNewData() {
    // Rows that exist are ignored by the insert, so calling this again keeps their levels.
    for (int id = 0; id < TypeBuilding::count; id++)
        Database::Execute("INSERT OR IGNORE INTO PlayerBuilding (ID, LEVEL, UPGRADE, ENDTIME) VALUES ( ?, ?, ?, ?)", id, 0, 0,
                          "31-08-2023");
}

std::optional<PlayerBuilding> PlayerBuildingRepository::GetPlayerBuildingById(int id) {
    return Database::First<PlayerBuilding>("SELECT * FROM PlayerBuilding WHERE ID =?", id);
}

std::vector<int> PlayerBuildingRepository::GetLevelBuildings() { return Database::Column<int>("SELECT LEVEL FROM PlayerBuilding"); }

int PlayerBuildingRepository::CanUpgrade() {
    const std::vector<int> upgrades = Database::Column<int>("SELECT UPGRADE FROM PlayerBuilding");
    // The result is a position, which equals the id only while ids run from 0 without gaps: marks
    // 0, 0, 1 give 2. If several are running, the first counts.
    const auto running = std::find(upgrades.begin(), upgrades.end(), 1);
    return running == upgrades.end() ? -1 : static_cast<int>(running - upgrades.begin());
}

void PlayerBuildingRepository::BeginUpgrade(int id) {
    PlayerBuilding building = GetPlayerBuildingById(id).value();
    building.UPGRADE = 1;
    Database::Update(building);
}

void PlayerBuildingRepository::UpdateResult(int id) {
    PlayerBuilding building = GetPlayerBuildingById(id).value();
    building.LEVEL++;
    building.UPGRADE = 0;
    building.ENDTIME = "31/08/2023";
    Database::Update(building);
}

void PlayerBuildingRepository::DeleteTable() {
    Database::Execute("DELETE FROM PlayerBuilding");
    Log::Info("Drop Table Success!");
}

void PlayerBuildingRepository::SetTableDataNew(const std::vector<PlayerBuilding>& list) {
    for (const PlayerBuilding& building : list) Database::Update(building);
}
