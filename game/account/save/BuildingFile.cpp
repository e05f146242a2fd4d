// "Building.json": the level of each building.
#include "account/DataSeverSaveLoad.h"
#include "account/save/SaveLink.h"
#include "account/save/SetDataAfterLoad.h"
#include "buildings/BuildingConfig.h"
#include "data/club/PlayerBuildingRepository.h"

static constexpr SoundRange levels{0, BuildingConfig::topLevel};

// Buildings have no preference keys, so the other ways have nothing to do here.
void SaveLink::All(DataBuilding& buildings) {
    if (way != Check) return;
    for (const buildingItem& building : buildings.listBuilding) Require(levels.Holds(building.level), "building");
}

DataBuilding DataSeverSaveLoad::GetBuildingtoSave() {
    DataBuilding buildings;
    // The id is the building's place in the list, counted from 0, as the size is read before the
    // row is added. Levels are pulled into the range, so that All accepts them when the file is
    // read back.
    for (const int level : PlayerBuildingRepository::GetLevelBuildings())
        buildings.listBuilding.push_back({static_cast<int>(buildings.listBuilding.size()), levels.Nearest(level)});
    return buildings;
}

void SetDataAfterLoad::SetCBuilding(const DataBuilding& buildings) {
    std::vector<PlayerBuilding> rows;
    // The save gives just id and level; the other two values are the same for each row.
    for (const buildingItem& building : buildings.listBuilding) rows.push_back({building.id, building.level, 0, "31/08/2023"});
    PlayerBuildingRepository::DeleteTable();
    PlayerBuildingRepository::SetNewData();
    PlayerBuildingRepository::SetTableDataNew(rows);
}
