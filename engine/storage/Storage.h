// Where the save lives, and when it is written. Tables and preferences are one file, "game.bytes": what one frame changed in them, and
// in the files of storage/SavedFiles.h, is stored together or not at all. What can go wrong with it: storage/SaveHealth.h.
#pragma once
#include <filesystem>

namespace Storage {
// The folder of the save: the current one until it is set. Raises DatabaseError when another run uses it.
void SetFolder(const std::filesystem::path& folder);
const std::filesystem::path& Folder();

// Called by the frame loop at the end of each frame. Commits the frame's rows with all preferences changed so far; preferences alone
// wait a few seconds, unless Preferences::Flush was called.
void CommitFrame();
// Commits everything now and waits until the disk has it: on pause, on quit. While a Transaction is open both wait for its end.
void Commit();
// Commits and forgets everything; the next use reads it from the disk again.
void Close();

// Makes a save that has no tables yet a copy of this database, which is much quicker than filling it. False if it has some.
bool StartFrom(const std::filesystem::path& database);

// Renames a file that can't be read to the first free name of "x.damaged", "x.damaged2" and so on.
void MoveAside(const std::filesystem::path& file);
// The same for a text that is about to be overwritten: it becomes such a file in the save's folder.
void KeepAside(const std::string& name, const std::string& text);
}  // namespace Storage

// All or nothing: left without Commit, also by an exception, it restores rows, preferences and saved files as they were when it began.
//
//   Transaction transaction;
//   Preferences::SetInt("Football_Coin", coins - price);
//   Database::Insert(card);
//   transaction.Commit();           // on disk with the rest of the frame
class Transaction {
public:
    Transaction();
    ~Transaction();
    Transaction(const Transaction&) = delete;
    Transaction& operator=(const Transaction&) = delete;
    void Commit();  // once is enough; more do nothing

private:
    std::size_t mark;
    bool open = true;
};
