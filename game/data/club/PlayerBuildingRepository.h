#pragma once
#include "data/club/BuildingRows.h"
#include "data/store/BaseRepository.h"

// The user's buildings. A building's id is also its place in the table.
class PlayerBuildingRepository : public TableRepository<PlayerBuilding> {
public:
    static void SetNewData();  // adds the buildings that are missing, at level 0
    static std::optional<PlayerBuilding> GetPlayerBuildingById(int id);
    static std::vector<int> GetLevelBuildings();
    static int CanUpgrade();  // the building that is being upgraded; -1 for none
    static void BeginUpgrade(int id);
    static void UpdateResult(int id);  // the upgrade is done
    static void DeleteTable();
    static void SetTableDataNew(const std::vector<PlayerBuilding>& list);
};
