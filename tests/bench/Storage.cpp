/*
 * Times the save from a fresh copy to the commit of a single frame. The measurements share one
 * save and run in order, each on what the one before left behind.
 */
#include "storage/Storage.h"

#include "base/Assets.h"
#include "storage/Database.h"
#include "storage/Preferences.h"
#include "storage/SavedFiles.h"
#include "tests/bench/Bench.h"

static const Subject storage("Storage", [] {
    const std::filesystem::path shipped = Assets::Folder().parent_path() / "made/game.db";
    Mean("A new save as a copy of the shipped database", [&] {
        // The database is closed before its file is removed, and the old file must be gone before
        // the shipped one takes its place.
        Storage::Close();
        std::filesystem::remove(Storage::Folder() / "game.bytes");
        Storage::StartFrom(shipped);
    });
    // The path is copied first, so the argument doesn't depend on the folder that is being set.
    Mean("A save opened and checked whole", [] { Storage::SetFolder(std::filesystem::path(Storage::Folder())); });
    Mean("All tables put back as they were shipped", [&] {
        Database::ReplaceAll(shipped);
        Storage::CommitFrame();
    });
    // The preference grows by one each time, so every run has a real change to commit.
    Mean("A frame that changed a row and a preference", [] {
        Database::Execute("UPDATE Information SET AGE = AGE + 1 WHERE ID = 1");
        Preferences::SetInt("Football_Coin", Preferences::GetInt("Football_Coin") + 1);
        Storage::CommitFrame();
    });
    Mean("A frame that changed a JSON file", [] {
        SavedFiles::Write("claims.json", std::string(4000, ' '));
        Storage::CommitFrame();
    });
});
