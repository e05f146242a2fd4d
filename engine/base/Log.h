// The log: one line each on standard error and in the last lines a crash report would show.
#pragma once
#include <string_view>

namespace Log {
void Info(std::string_view text);
void Warning(std::string_view text);
void Error(std::string_view text);
}  // namespace Log
