// The log: one line each on standard error and in the last lines a crash report would show.
#pragma once
#include <string>
#include <string_view>

namespace Log {
void Info(std::string_view text);
void Warning(std::string_view text);
void Error(std::string_view text);  // for faults only: nothing that a player can bring about is one
std::string FirstError();           // of this run; empty if there was none
}  // namespace Log
