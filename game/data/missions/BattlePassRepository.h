#pragma once
#include "data/events/EventRows.h"
#include "data/store/BaseRepository.h"

// The levels of the older pass.
class BattlePassRepository : public TableRepository<BattlePass> {
public:
    static std::vector<BattlePass> GetAllBattlePasses();
    static std::optional<BattlePass> GetBattlePassByID(int id);  // id is the level
    static void SaveBattlePass(const BattlePass& row) { AddDataToTable(row); }
    static void UpdateTactics(const BattlePass& row) { Database::Update(row); }
};
