#pragma once
#include "data/club/BuildingRows.h"
#include "data/store/BaseRepository.h"

// The user's fifteen buildings. A building's id is also its place in the table.
class PlayerBuildingRepository : public TableRepository<PlayerBuilding> {
public:
    static inline Ref<PlayerBuildingRepository> Instance;
    void init() override { Instance = this; }

    void SetNewData();  // adds the buildings that are missing, at level 0
    std::optional<PlayerBuilding> GetPlayerBuildingById(int id);
    std::vector<int> GetLevelBuildings();
    int CanUpgrade();  // the building that is being upgraded; -1 for none
    void BeginUpgrade(int id);
    void UpdateResult(int id);  // the upgrade is done
    void DeleteTable();
    void SetTableDataNew(const std::vector<PlayerBuilding>& list);
};
