#pragma once
#include "data/club/BuildingRows.h"
#include "data/store/BaseRepository.h"

// What the buildings give at each level.
class BuildingRepository : public TableRepository<Building> {
public:
    static Building GetBuildingByID(int ID);  // ID is the level; one that doesn't exist counts as the nearest
};
