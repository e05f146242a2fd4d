/*
 * Puts limits and notices around the stored level, energy, training experience and language.
 * Energy changes all end in SetEnergy, which stores first and then tells the top bars if asked.
 */
#include "state/preferences/ProfilePreferences.h"

#include "base/Log.h"
#include "base/Saturate.h"
#include "base/Texts.h"
#include "state/session/EventHubs.h"
#include "state/wallet/LevelLogic.h"

Ints ProfilePreferences::GetPlayerLevel() {
    Ints level = LoadPlayerLevel();
    // With a table of 50 entries, a stored 0 reads as 1 and 80 as 49. The table needs at least two
    // entries for the range to be valid.
    level[0] = std::clamp(level[0], 1, static_cast<int>(LevelLogic::xpValueByLevel.size()) - 1);
    level[1] = std::max(level[1], 0);
    return level;
}

void ProfilePreferences::SetPlayerLevel(const Ints& playerLevel, bool match) {
    Log::Info("Set Player Level: " + std::to_string(playerLevel.at(1)));
    StorePlayerLevel(playerLevel);
    // The hub may not exist yet, and then only the value is stored.
    if (!match && TeamInfoEvenManager::Instance) TeamInfoEvenManager::Instance->ChangeExp();
}

void ProfilePreferences::SetEnergy(int energy, bool update) {
    StoreEnergy(energy);
    if (update && TeamInfoEvenManager::Instance) TeamInfoEvenManager::Instance->ChangeEnergy();
}

void ProfilePreferences::SetNewEnergy(int energy, bool update) { SetEnergy(std::max(energy, GetEnergy()), update); }

void ProfilePreferences::AddEnergy(int add, bool update) { SetEnergy(SaturatedSum(GetEnergy(), add), update); }

void ProfilePreferences::AddTrainingXp(int i, int cnt) {
    Ints pools = GetTrainingXp();
    // Saturates so that a large gain cannot overflow; at() throws on an index outside the list.
    pools.at(i) = SaturatedSum(pools.at(i), cnt);
    SetTrainingXp(pools);
}

int ProfilePreferences::GetLanguageGame(bool getToSet) {
    const int language = LoadLanguageGame();
    // An unknown higher number survives when getToSet is true, so setting it again does not lose
    // it; a negative one becomes 1 either way.
    return language < 0 || (language >= std::ssize(Texts::languages) && !getToSet) ? 1 : language;
}
