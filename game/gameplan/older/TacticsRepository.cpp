/*
 * Reads and updates the tactic slots in the database. A load is a lookup by ID whose result also
 * goes to the event manager.
 */
#include "gameplan/older/TacticsRepository.h"

#include "base/Log.h"
#include "gameplan/older/GamePlanEventManager.h"

void TacticsRepository::UpdateTactics(const Tactics& tactics) {
    Database::Update(tactics);
    Log::Info("Tactics updated");
}

std::optional<Tactics> TacticsRepository::LoadTactics(int tacticsIndex) {
    std::optional<Tactics> tactics = GetTacticsInDbByIndex(tacticsIndex);
    // An empty slot is passed on as nullopt, at which UIDataManager turns to the records in the
    // preferences.
    if (GamePlanEventManager::Instance) GamePlanEventManager::Instance->TacticsLoadDone(tactics);
    return tactics;
}

std::optional<Tactics> TacticsRepository::GetTacticsInDbByIndex(int index) {
    return Database::First<Tactics>("SELECT * FROM Tactics WHERE ID =?", index);
}

std::vector<Tactics> TacticsRepository::GetAllTactics() { return Database::Query<Tactics>("SELECT * FROM Tactics"); }
