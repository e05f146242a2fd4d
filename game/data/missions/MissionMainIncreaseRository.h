#pragma once
#include "data/missions/MissionRows.h"
#include "data/store/BaseRepository.h"

// The steps of the main missions.
class MissionMainIncreaseRository : public BaseRepository {
public:
    static inline Ref<MissionMainIncreaseRository> Instance;
    void init() override { Instance = this; }

    std::optional<MissionMainIncrease> GetMissionByTypeAndId(int type, int id);
    std::vector<MissionMainIncrease> GetListByType(int type);
    void DropTable() { Drop("MissionMainIncrease"); }
};
