/*
 * Decides when the save is written. At the Commit stage of a frame, CommitFrame stores rows and
 * preferences through CommitAll and lets DeliverFiles carry out waiting files when they are due;
 * Commit and Close do both at once. An open Transaction, counted in `transactions`, holds the
 * commit back, and a reported trouble stops both steps for the rest of the run.
 */
#include "storage/Storage.h"

#include "base/Guard.h"
#include "base/Log.h"
#include "scene/Frame.h"
#include "storage/Connection.h"
#include "storage/Database.h"
#include "storage/File.h"
#include "storage/SaveChanges.h"
#include "storage/SaveHealth.h"

static std::filesystem::path folder = ".";
static int transactions = 0;

static void DeliverFiles() {
    // Rows that aren't committed may still be undone, and a file that was already replaced could
    // not be.
    if (Connection::IsInTransaction() || SaveHealth::Current() != SaveHealth::Trouble::None) return;
    const SaveChanges::Pause alreadyCounted;
    Guard("saved files", WaitingFiles::Deliver);
}

namespace Storage {
void SetFolder(const std::filesystem::path& path) {
    // This has to come while `folder` still names the old place, or the old save's waiting files
    // would be delivered into the new one.
    Close();
    std::error_code noFolder;  // opening reports it
    std::filesystem::create_directories(path, noFolder);
    folder = path;
    Connection::Open();
    // Rows may be left from an earlier run, but the time they wait since is only in memory.
    // Without this, Deliver would return at once.
    WaitingFiles::LookAgain();
    DeliverFiles();
}

const std::filesystem::path& Folder() { return folder; }

static void CommitAll() {
    if (transactions > 0 || (!Connection::IsInTransaction() && PreferenceChanges::Count() == 0)) return;
    if (SaveHealth::Current() != SaveHealth::Trouble::None) return;
    const SaveChanges::Pause alreadyCounted;
    try {
        Connection::Begin();
        PreferenceChanges::Write();
        Connection::Commit();
        // Reached only if the commit didn't throw; until then the changes are kept.
        PreferenceChanges::Forget();
    } catch (const DatabaseError& error) {
        SaveHealth::Report(SaveHealth::Trouble::Unwritable, error.what());
    }
}

void CommitFrame() {
    if (Connection::IsInTransaction() || PreferenceChanges::AreDue()) CommitAll();
    if (WaitingFiles::AreDue()) DeliverFiles();
}
static const bool isCommitting = Frame::Add(Frame::Stage::Commit, CommitFrame);

void Commit() {
    CommitAll();
    DeliverFiles();
    if (!Connection::IsInTransaction()) Connection::WaitForDisk();
}

void Close() {
    CommitAll();
    DeliverFiles();
    Connection::Close();
    PreferenceChanges::Close();
}

bool StartFrom(const std::filesystem::path& database) {
    if (Connection::IsInTransaction() || Database::Scalar<int>("SELECT COUNT(*) FROM sqlite_master") > 0) return false;
    // Read while the save is still open and unchanged, so a source that can't be opened does it no
    // harm.
    const std::string content = File::Read(database);
    Connection::Close();
    try {
        File::Replace(Connection::SaveFile(), content);
    } catch (const std::system_error& error) {
        SaveHealth::Report(SaveHealth::Trouble::Unwritable, error.what());
        throw;
    }
    Connection::Open(true);
    return true;
}

static std::filesystem::path NameAside(const std::filesystem::path& file, int number) {
    return file.string() + ".damaged" + (number > 1 ? std::to_string(number) : "");
}
static int CountAside(const std::filesystem::path& file) {
    // With "x.damaged" and "x.damaged2" present the count is 2: LastAside gives "x.damaged2", and
    // PlaceAside gives "x.damaged3". Counting ends at the first name that is free.
    int count = 0;
    while (std::filesystem::exists(NameAside(file, count + 1))) count++;
    return count;
}
static std::filesystem::path PlaceAside(const std::filesystem::path& file) { return NameAside(file, CountAside(file) + 1); }

std::filesystem::path LastAside(const std::filesystem::path& file) {
    const int count = CountAside(file);
    return count > 0 ? NameAside(file, count) : std::filesystem::path();
}

void KeepAside(const std::string& name, const std::string& text) { File::Replace(PlaceAside(folder / name), text); }

void MoveAside(const std::filesystem::path& file) {
    const std::filesystem::path aside = PlaceAside(file);
    std::filesystem::rename(file, aside);
    last_write_time(aside, std::filesystem::file_time_type::clock::now());  // tells when it was moved
    // A log left behind would be played back into the file that takes this one's place.
    for (const char* log : {"-wal", "-journal"})
        if (std::filesystem::exists(file.string() + log)) std::filesystem::rename(file.string() + log, aside.string() + log);
    Log::Error(file.string() + " can't be read; it is now " + aside.filename().string());
}
}  // namespace Storage

Transaction::Transaction() : mark(PreferenceChanges::Count()) {
    Connection::SetSavepoint();
    // Counted after the savepoint is set: if that throws, no destructor runs, and a count already
    // raised would hold back every later commit.
    transactions++;
}

void Transaction::Commit() {
    if (!open) return;
    // If this throws, `open` is still true, and the destructor undoes the changes.
    Connection::ReleaseSavepoint();
    open = false;
    transactions--;
}

Transaction::~Transaction() {
    if (!open) return;
    // Lowered before the early return and before anything that may throw, so that commits can go
    // on in each case.
    transactions--;
    if (!Connection::IsInTransaction()) return;  // a failure undid everything already
    try {
        Connection::RestoreSavepoint();
        PreferenceChanges::Restore(mark);
    } catch (const DatabaseError& error) {
        Log::Error(std::string("Unable to undo: ") + error.what());
    }
}
