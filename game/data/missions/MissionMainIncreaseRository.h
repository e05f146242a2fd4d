/*
 * Read-only lookups of mission steps by mission number; a step that isn't stored comes back as an
 * empty optional.
 */
#pragma once
#include "data/missions/MissionRows.h"
#include "data/store/BaseRepository.h"

// The steps of the main missions.
class MissionMainIncreaseRository : public TableRepository<MissionMainIncrease> {
public:
    static std::optional<MissionMainIncrease> GetMissionByTypeAndId(int type, int id);
    static std::vector<MissionMainIncrease> GetListByType(int type);
};
