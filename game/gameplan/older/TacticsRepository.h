#pragma once
#include "data/players/PlayerRows.h"
#include "data/store/BaseRepository.h"

// The saved tactic slots.
class TacticsRepository : public TableRepository<Tactics> {
public:
    static void SaveTactics(const Tactics& tactics) { AddDataToTable(tactics); }
    static void UpdateTactics(const Tactics& tactics);
    // Tells the game plan what it found, also when the slot is empty.
    static std::optional<Tactics> LoadTactics(int tacticsIndex);
    static std::optional<Tactics> GetTacticsInDbByIndex(int index);
    static bool CheckTacticIsExist(int tacticsIndex) { return GetTacticsInDbByIndex(tacticsIndex).has_value(); }
    static std::vector<Tactics> GetAllTactics();
};
