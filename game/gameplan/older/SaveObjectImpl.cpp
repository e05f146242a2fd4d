/*
 * Writes the three records as JSON to the preferences, each under its own key, and keeps the
 * copies in UIDataManager equal to what was written. A change of one property starts from the held
 * copy and saves the whole record again. Loading only returns what it read; putting that into
 * UIDataManager is left to the caller.
 */
#include "gameplan/older/SaveObjectImpl.h"

#include "gameplan/older/GamePlanEventManager.h"
#include "gameplan/older/UIDataManager.h"
#include "storage/Json.h"
#include "storage/Preferences.h"

namespace {

constexpr const char *formationKey = "Football_Formation", *instructionsKey = "Football_Instruction", *rolesKey = "Football_PlayerRoles";

template <class T>
void Save(std::optional<T>& held, const char* key, const T& record) {
    Preferences::SetText(key, Json::Write(record));
    held = record;
}

template <class T>
T Changed(const std::optional<T>& held, std::string_view property, int value) {
    // Works on a copy, and on an empty record if none is held: setting ATTACK to 3 then gives
    // Instructions with ATTACK 3 and 0 everywhere else.
    T record = held.value_or(T());
    Fields::Set(record, property, std::int64_t{value});
    return record;
}

template <class T>
std::optional<T> Load(const std::optional<T>& held, const char* key, void (GamePlanEventManager::*tell)(const T&)) {
    // Comes before the read, so what listeners get here is the held record and not the one
    // returned. With nothing held they aren't told at all.
    if (held && GamePlanEventManager::Instance) (GamePlanEventManager::Instance.Get()->*tell)(*held);
    const auto record = Json::Read<T>(Preferences::GetText(key));
    return record ? std::optional(*record) : std::nullopt;
}

}  // namespace

// Replaces both the saved text and the held records with defaults, so earlier settings are lost.
// It calls no listener.
void SaveObjectImpl::InitFirstLoad() {
    SaveObject(PlayerRoles());
    SaveObject(Instructions());
    SaveObject(Formation());
}

void SaveObjectImpl::SaveObject(const Formation& formation) { Save(UIDataManager::formation, formationKey, formation); }
void SaveObjectImpl::SaveObject(const Instructions& instructions) { Save(UIDataManager::instructions, instructionsKey, instructions); }
void SaveObjectImpl::SaveObject(const PlayerRoles& playerRoles) { Save(UIDataManager::playerRoles, rolesKey, playerRoles); }

void SaveObjectImpl::SaveByIndexFormation(std::string_view property, int value) {
    const Formation formation = Changed(UIDataManager::formation, property, value);
    // Saved before it is announced, so a listener that looks at UIDataManager finds the new value
    // there.
    SaveObject(formation);
    if (GamePlanEventManager::Instance) GamePlanEventManager::Instance->UpdateFormation(formation);
}

void SaveObjectImpl::SaveByIndexInstructions(std::string_view property, int value) {
    const Instructions instructions = Changed(UIDataManager::instructions, property, value);
    SaveObject(instructions);
    if (GamePlanEventManager::Instance) GamePlanEventManager::Instance->UpdateInstructions(instructions);
}

void SaveObjectImpl::SaveByIndexPlayerRoles(std::string_view property, int value) {
    SaveObject(Changed(UIDataManager::playerRoles, property, value));
}

std::optional<Formation> LoadObjectImpl::LoadFormationPrefers() {
    return Load(UIDataManager::formation, formationKey, &GamePlanEventManager::LoadFormation);
}
std::optional<Instructions> LoadObjectImpl::LoadInstructionPrefers() {
    return Load(UIDataManager::instructions, instructionsKey, &GamePlanEventManager::LoadInstructions);
}
std::optional<PlayerRoles> LoadObjectImpl::loadPlayerRolesPrefers() {
    return Load(UIDataManager::playerRoles, rolesKey, &GamePlanEventManager::LoadPlayerRoles);
}
