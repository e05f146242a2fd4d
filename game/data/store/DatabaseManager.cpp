/*
 * Fills the game's tables at the start and replaces them when they no longer match the shipped
 * database. An update is one chain: check, take the progress, replace the tables, put the progress
 * back, store the version. What is stored last is what the next check compares.
 */
#include "data/store/DatabaseManager.h"

#include "base/Assets.h"
#include "base/Guard.h"
#include "base/Log.h"
#include "data/club/RewardLevelPlayerRepository.h"
#include "data/store/CarryOver.h"
#include "data/store/SaveParts.h"
#include "state/common/AppVersion.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/session/LocalCachingHome.h"
#include "storage/File.h"
#include "storage/Preferences.h"

COMPONENT(DatabaseManager, Component, )

void DatabaseManager::OnEnable() {
    if (!Storage::StartFrom(ShippedFile()) && !Database::TableExists("Players")) OverrideDatabase();  // a new game
    // Scenes that come later find Count above 0 and leave the current level alone.
    if (LocalCachingHome::Count == 0) {
        LocalCachingHome::Count++;
        LocalCachingHome::CurrentLevel = ProfilePreferences::GetPlayerLevel().at(0);
    }
    Log::Info("Version Control" + AppVersion);
}

// For an assets folder /a/b this is /a/made/game.db.
std::filesystem::path DatabaseManager::ShippedFile() { return Assets::Folder().parent_path() / "made" / "game.db"; }

// The build writes it beside the shipped database.
static std::string ShippedChecksum() { return File::Read(DatabaseManager::ShippedFile().replace_extension("sum")); }

static void StoreVersion() {
    Preferences::SetText("version", AppVersion);
    Preferences::SetText("DatabaseChecksum", ShippedChecksum());
}

// Without a stored version the HasPickTeamFirstTime flag alone decides. The checksum notices new
// tables under an unchanged version. The column check comes last because it has to query both
// databases.
static bool IsOutOfDate() {
    const std::string stored = Preferences::GetText("version");
    if (stored.empty()) return ProfilePreferences::GetHasPickTeamFirstTime() == 1;
    return stored != AppVersion || Preferences::GetText("DatabaseChecksum") != ShippedChecksum() || SaveParts::LackShippedColumn();
}

void DatabaseManager::UpdateDataOnUpdate() {
    if (!IsOutOfDate()) return StoreVersion();
    Guard("DatabaseManager::UpdateDataOnUpdate", [&] {
        // Old tables, new ones and the version are one change: whenever the program ends, the next start finds all or nothing of it.
        Transaction transaction;
        // Has to be made before the replacement, which takes the old rows away.
        const CarryOver progress;
        OverrideDatabase();
        progress.Restore();
        StoreVersion();
        transaction.Commit();
    });
}

void DatabaseManager::OverrideDatabase() {
    Database::ReplaceAll(ShippedFile());
    Log::Info("overrided database");
}

void DatabaseManager::initForUpdate() {
    // One reward stands for the whole table: a COIN other than 3000 brings back all shipped rows,
    // and a missing reward changes nothing.
    const std::optional<RewardLevelPlayer> first = RewardLevelPlayerRepository::GetRewardInDbByIndex(1);
    if (first && first->COIN != 3000) OverrideTable<RewardLevelPlayer>("RewardLevelPlayer");
}
