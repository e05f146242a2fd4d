// The log: one line each on standard error and in log.txt beside the save.
#pragma once
#include <filesystem>
#include <string>
#include <string_view>

namespace Log {
// From now on, and what was said before. The last run's log stays beside it, as log.last.txt.
void KeepIn(const std::filesystem::path& folder);
void Info(std::string_view text);
void Warning(std::string_view text);
void Error(std::string_view text);  // for faults only: nothing that a player can bring about is one
std::string FirstError();           // of this run; empty if there was none
}  // namespace Log
