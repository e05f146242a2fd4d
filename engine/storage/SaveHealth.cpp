/*
 * Remembers the first trouble with the save for the rest of the run. For damage it also leaves a
 * marker file beside the save, so that WasFoundDamaged can tell a later run, until MoveAside has
 * renamed the save.
 */
#include "storage/SaveHealth.h"

#include <fstream>

#include "base/Log.h"
#include "storage/Connection.h"
#include "storage/Storage.h"

namespace SaveHealth {

static Trouble current = Trouble::None;

// Beside a save whose damage a check may not find.
static std::filesystem::path Mark() { return Storage::Folder() / "game.bytes-unsound"; }

Trouble Current() { return current; }

void Report(Trouble trouble, const std::string& reason) {
    if (current != Trouble::None) return;
    current = trouble;
    Log::Error("Nothing can be saved: " + reason);
    if (trouble == Trouble::Damaged) std::ofstream(Mark()) << reason;
}

bool WasFoundDamaged() { return std::filesystem::exists(Mark()); }

void MoveAside() {
    // Both are closed before the file is renamed under them. The marker goes last: if the renaming
    // throws, the damage stays on record.
    Connection::Close();
    PreferenceChanges::Close();
    Storage::MoveAside(Connection::SaveFile());
    std::filesystem::remove(Mark());
}

std::filesystem::path FileAside() { return Storage::LastAside(Connection::SaveFile()); }

}  // namespace SaveHealth
