// Whole files of the save. Failures are raised as std::system_error.
#pragma once
#include <filesystem>
#include <string>
#include <string_view>

namespace File {
std::string Read(const std::filesystem::path& file);
// Whenever the program ends, the file holds the old text or the new one.
void Replace(const std::filesystem::path& file, std::string_view text);
// Returns when the disk knows which files the folder has.
void WaitForFolder(const std::filesystem::path& folder);
// The path is relative, and doesn't lead out of the folder that it is counted from.
bool IsInside(const std::filesystem::path& path);
}  // namespace File
