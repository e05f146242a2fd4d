#pragma once
#include "data/players/PlayerRows.h"
#include "data/store/BaseRepository.h"

// The saved tactic slots.
class TacticsRepository : public TableRepository<Tactics> {
public:
    void SaveTactics(const Tactics& tactics) { AddDataToTable(tactics); }
    void UpdateTactics(const Tactics& tactics);
    // Tells the game plan what it found, also when the slot is empty.
    std::optional<Tactics> LoadTactics(int tacticsIndex);
    std::optional<Tactics> GetTacticsInDbByIndex(int index);
    bool CheckTacticIsExist(int tacticsIndex) { return GetTacticsInDbByIndex(tacticsIndex).has_value(); }
    std::vector<Tactics> GetAllTactics();
};
