// What Storage, Database and Preferences need of each other. Nobody else includes this.
#pragma once
#include <cstddef>
#include <filesystem>

namespace Connection {
std::filesystem::path SaveFile();
void Open(bool isKnownSound = false);  // otherwise it is checked whole
void Begin();                          // the frame's transaction, if it isn't open yet
bool IsInTransaction();
void Commit();
void WaitForDisk();  // until the file itself has all commits
void WaitForLog();   // until a power cut can lose none
void Close();
void SetSavepoint();
void ReleaseSavepoint();
void RestoreSavepoint();
}  // namespace Connection

// The preferences changed since the last commit, oldest first, with what they were.
namespace PreferenceChanges {
std::size_t Count();
bool AreDue();  // a flush was asked for, or the oldest change is some seconds old
void Write();   // into the open transaction
void Forget();  // they are on disk
void Restore(std::size_t count);
void Close();
}  // namespace PreferenceChanges

// The texts of SavedFiles that aren't in their files yet.
namespace WaitingFiles {
bool AreDue();     // the picture is still, or has moved for some seconds since the first of them
void Deliver();    // waits for the disk several times; only between two transactions
void LookAgain();  // an earlier run may have left some
}  // namespace WaitingFiles

namespace SaveHealth {
bool WasFoundDamaged();  // by an earlier run
}

namespace Storage {
std::filesystem::path LastAside(const std::filesystem::path& file);  // what MoveAside made of it last; empty if it never had to
}
