// Addresses and keys of what the game reaches outside: lines of the form "name = value" in assets/settings.txt. A file
// of the same name in the folder of the save overrides them.
#pragma once
#include <string>
#include <string_view>

namespace Settings {
// Empty if it isn't set.
std::string Get(std::string_view name);
void Set(const std::string& name, const std::string& value);  // for this run
}  // namespace Settings
