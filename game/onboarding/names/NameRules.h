// What a manager or a club may be called. Lengths are UTF-16 units.
#pragma once
#include <string>
#include <string_view>

namespace NameRules {
bool IsStringValid(std::string_view name);  // 4 to 15
// Every run of blanks becomes one space; none stays at either end.
std::string Normalised(std::string_view name);
// Without the blanks around it: so it is stored.
std::string Trimmed(std::string_view text);
// Long enough without its spare blanks, and short enough with them.
bool IsValid(std::string_view typed);

// The first three of its letters from A to Z, in either case.
std::string ShortName(std::string_view typed);
bool IsShortNameValid(std::string_view name);
}  // namespace NameRules
