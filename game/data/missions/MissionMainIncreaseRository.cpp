/*
 * Looks up the steps of a main mission. A step's ID counts within its TYPE, so finding a single
 * step takes both.
 */
#include "data/missions/MissionMainIncreaseRository.h"

std::optional<MissionMainIncrease> MissionMainIncreaseRository::GetMissionByTypeAndId(int type, int id) {
    return Database::First<MissionMainIncrease>("SELECT * FROM MissionMainIncrease WHERE TYPE = ? AND ID = ?", type, id);
}

std::vector<MissionMainIncrease> MissionMainIncreaseRository::GetListByType(int type) {
    return Database::Query<MissionMainIncrease>("SELECT * FROM MissionMainIncrease WHERE TYPE =?", type);
}
