// Files of the save's folder that change together with its rows and preferences. A new text is first a row: the frame's commit stores it,
// a Transaction undoes it, and reading finds it at once. It goes to its file when the picture is still, after some seconds at the latest:
// no tap waits for the disk. If the program ends before, the next start sees to that. Names are relative to the folder.
#pragma once
#include <filesystem>
#include <optional>
#include <string>

namespace SavedFiles {
void Write(const std::string& name, const std::string& text);
void Remove(const std::string& name);
bool Exists(const std::string& name);
// None if there is no such file. Raises std::system_error for one that can't be opened.
std::optional<std::string> Read(const std::string& name);
// Keeps a text that makes no sense under another name, so that the next reader finds no file.
void MoveAside(const std::string& name);
// What was still on its way from another database's rows to its file. Raises DatabaseError.
void TakeWaiting(const std::filesystem::path& database);
}  // namespace SavedFiles
