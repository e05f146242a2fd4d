/*
 * Reads the levels of the older pass, all of them or the one whose LEVEL is given.
 */
#include "data/missions/BattlePassRepository.h"

std::vector<BattlePass> BattlePassRepository::GetAllBattlePasses() { return Database::Query<BattlePass>("SELECT * FROM BattlePass"); }

std::optional<BattlePass> BattlePassRepository::GetBattlePassByID(int id) {
    return Database::First<BattlePass>("SELECT * FROM BattlePass WHERE LEVEL =?", id);
}
