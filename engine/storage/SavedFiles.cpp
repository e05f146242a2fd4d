/*
 * Keeps changed files as rows of a table until they are written to the save's folder. Write and
 * Remove upsert one row per name, Exists and Read look at that row before the disk, and
 * WaitingFiles::Deliver carries the rows out and then deletes them. Both namespaces share
 * waitingSince, which tells that something may be waiting and since when.
 */
#include "storage/SavedFiles.h"

#include "base/Guard.h"
#include "scene/Frame.h"
#include "storage/Connection.h"
#include "storage/Database.h"
#include "storage/File.h"
#include "storage/Storage.h"

namespace {
struct WaitingFile {
    std::string Name, Text;
    bool IsRemoved = false;
    RECORD(WaitingFile, Name, Text, IsRemoved)
    TABLE("WaitingFile", KEY(Name))
};

std::optional<double> waitingSince;  // none: there are none

void Put(const WaitingFile& file) {
    Database::CreateTable<WaitingFile>();
    Database::Upsert(file);
    // Later calls keep the first time, so a file that is written again and again can't put off its
    // delivery forever.
    if (!waitingSince) waitingSince = Frame::RealNow();
}

std::optional<WaitingFile> Find(const std::string& name) {
    // The table is created by the first Put, so a save without it has nothing waiting.
    if (!Database::TableExists(WaitingFile::table.name)) return {};
    return Database::First<WaitingFile>("SELECT * FROM WaitingFile WHERE Name = ?", name);
}

void Deliver(const WaitingFile& file) {
    if (!File::IsInside(file.Name)) return;  // a damaged row
    const std::filesystem::path path = Storage::Folder() / file.Name;
    if (file.IsRemoved)
        std::filesystem::remove(path);
    else
        File::Replace(path, file.Text);
}
}  // namespace

namespace SavedFiles {
void Write(const std::string& name, const std::string& text) { Put({name, text}); }
void Remove(const std::string& name) { Put({name, "", true}); }

bool Exists(const std::string& name) {
    const auto waiting = Find(name);
    return waiting ? !waiting->IsRemoved : std::filesystem::exists(Storage::Folder() / name);
}

std::optional<std::string> Read(const std::string& name) {
    if (!Exists(name)) return {};
    const auto waiting = Find(name);
    return waiting ? waiting->Text : File::Read(Storage::Folder() / name);
}

void MoveAside(const std::string& name) {
    // A waiting text is newer than the file, so it is the one to keep. The row that Remove leaves
    // then hides an older file until delivery deletes it.
    if (const auto waiting = Find(name)) {
        Storage::KeepAside(name, waiting->Text);
        Remove(name);
    } else {
        Storage::MoveAside(Storage::Folder() / name);
    }
}

void TakeWaiting(const std::filesystem::path& database) {
    for (const WaitingFile& file : Database::QueryFile<WaitingFile>(database, "SELECT * FROM WaitingFile")) Put(file);
}
}  // namespace SavedFiles

namespace WaitingFiles {
bool AreDue() {
    constexpr double longest = 5;
    return waitingSince && (Frame::IsStill() || Frame::RealNow() - *waitingSince > longest);
}

void Deliver() {
    // The time is cleared even if a file fails below, so a failed row isn't tried again in each
    // frame, but after the next Put or LookAgain.
    if (!std::exchange(waitingSince, {}) || !Database::TableExists(WaitingFile::table.name)) return;
    std::vector<WaitingFile> files = Database::Query<WaitingFile>("SELECT * FROM WaitingFile");
    if (files.empty()) return;
    // Even after a power cut no file is ahead of the rows, and none is forgotten before the disk has it.
    Connection::WaitForLog();
    // One that can't be written stays a row, where readers find it, and is tried again with the next.
    std::erase_if(files, [](const WaitingFile& file) { return !Guard("saving a file", [&] { ::Deliver(file); }); });
    File::WaitForFolder(Storage::Folder());
    // Only rows that were carried out are still in the list. If the program ends before this is
    // committed, they are delivered once more, with the same result.
    for (const WaitingFile& file : files) Database::Delete(file);
    if (Connection::IsInTransaction()) Connection::Commit();
}

void LookAgain() { waitingSince = Frame::RealNow(); }
}  // namespace WaitingFiles
