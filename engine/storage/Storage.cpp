#include "storage/Storage.h"

#include "base/Log.h"
#include "storage/Connection.h"
#include "storage/Database.h"

static std::filesystem::path folder = ".";
static int transactions = 0;

namespace Storage {
void SetFolder(const std::filesystem::path& path) {
    Close();
    std::filesystem::create_directories(path);
    folder = path;
}

const std::filesystem::path& Folder() { return folder; }

void CommitFrame() {
    if (Connection::IsInTransaction() || PreferenceChanges::AreDue()) Commit();
}

void Commit() {
    if (transactions > 0 || (!Connection::IsInTransaction() && PreferenceChanges::Count() == 0)) return;
    static bool isFailing = false;
    try {
        Connection::Begin();
        PreferenceChanges::Write();
        Connection::Commit();
        PreferenceChanges::Forget();
        isFailing = false;
    } catch (const DatabaseError& error) {  // the next frame tries again
        if (!std::exchange(isFailing, true)) Log::Error(std::string("Unable to save: ") + error.what());
    }
}

void Close() {
    Commit();
    Connection::Close();
    PreferenceChanges::Close();
}

void MoveAside(const std::filesystem::path& file) {
    std::filesystem::path aside = file.string() + ".damaged";
    for (int i = 2; std::filesystem::exists(aside); i++) aside = file.string() + ".damaged" + std::to_string(i);
    std::filesystem::rename(file, aside);
    // A journal left behind would be played back into the file that takes this one's place.
    const std::filesystem::path journal = file.string() + "-journal";
    if (std::filesystem::exists(journal)) std::filesystem::rename(journal, aside.string() + "-journal");
    Log::Error(file.string() + " can't be read; it is now " + aside.filename().string());
}
}  // namespace Storage

Transaction::Transaction() : mark(PreferenceChanges::Count()) {
    Connection::SetSavepoint();
    transactions++;
}

void Transaction::Commit() {
    if (!open) return;
    Connection::ReleaseSavepoint();
    open = false;
    transactions--;
}

Transaction::~Transaction() {
    if (!open) return;
    transactions--;
    if (!Connection::IsInTransaction()) return;  // a failure undid everything already
    try {
        Connection::RestoreSavepoint();
        PreferenceChanges::Restore(mark);
    } catch (const DatabaseError& error) {
        Log::Error(std::string("Unable to undo: ") + error.what());
    }
}
