#pragma once
#include <optional>
#include <string_view>

#include "gameplan/older/TacticsAdapter.h"

// Saves the game plan's three records. What is saved is also what UIDataManager holds.
struct SaveObjectImpl {
    void InitFirstLoad();  // empty ones
    void SaveObject(const Formation& formation);
    void SaveObject(const Instructions& instructions);
    void SaveObject(const PlayerRoles& playerRoles);
    // One property of the record held now, by its name; listeners hear of it.
    void SaveByIndexFormation(std::string_view property, int value);
    void SaveByIndexInstructions(std::string_view property, int value);
    void SaveByIndexPlayerRoles(std::string_view property, int value);
};

// Reads them back; none where nothing is saved. Listeners get the record that was held before.
struct LoadObjectImpl {
    std::optional<Formation> LoadFormationPrefers();
    std::optional<Instructions> LoadInstructionPrefers();
    std::optional<PlayerRoles> loadPlayerRolesPrefers();
};
