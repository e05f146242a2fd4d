// What has gone wrong with the save. The storage only takes note of it; the game tells the player.
#pragma once
#include <filesystem>
#include <string>

namespace SaveHealth {
enum class Trouble {
    None,
    InUse,       // another run has the save
    Unwritable,  // the disk is full, or the folder or the file can only be read
    Damaged,     // found while playing; the next start moves it aside
};

// From the first trouble on this run stores nothing more: what it holds in memory is ahead of the disk, which keeps the last whole commit.
Trouble Current();
void Report(Trouble trouble, const std::string& reason);

// Keeps the database under another name, and goes on with an empty one. Opening does that by itself with one that is damaged.
void MoveAside();
// The last one that was moved aside, also by an earlier run; empty if there is none.
std::filesystem::path FileAside();
}  // namespace SaveHealth
