#pragma once
#include "data/events/EventRows.h"
#include "data/store/BaseRepository.h"

// The levels of the older pass.
class BattlePassRepository : public TableRepository<BattlePass> {
public:
    std::vector<BattlePass> GetAllBattlePasses();
    std::optional<BattlePass> GetBattlePassByID(int id);  // id is the level
    void SaveBattlePass(const BattlePass& row) { AddDataToTable(row); }
    void UpdateTactics(const BattlePass& row) { Database::Update(row); }
};
