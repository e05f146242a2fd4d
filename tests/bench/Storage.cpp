#include "storage/Storage.h"

#include "base/Assets.h"
#include "storage/Database.h"
#include "storage/Preferences.h"
#include "tests/bench/Bench.h"

static const Subject storage("Storage", [] {
    Mean("All tables put back as they were shipped", [] {
        Database::ReplaceAll(Assets::Folder().parent_path() / "made/game.db");
        Storage::CommitFrame();
    });
    Mean("A frame that changed a row and a preference", [] {
        Database::Execute("UPDATE Information SET AGE = AGE + 1 WHERE ID = 1");
        Preferences::SetInt("Football_Coin", Preferences::GetInt("Football_Coin") + 1);
        Storage::CommitFrame();
    });
});
