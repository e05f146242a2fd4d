// What a manager or a club may be called. Lengths are UTF-16 units.
#pragma once
#include <string>
#include <string_view>

namespace NameRules {
bool IsStringValid(std::string_view name);  // 4 to 15
// Every run of blanks becomes one space; none stays at either end.
std::string Normalised(std::string_view name);
// Long enough without its spare blanks, and short enough with them: it is stored as it was typed.
bool IsValid(std::string_view typed);

// The first three of its letters from A to Z, in either case.
std::string ShortName(std::string_view typed);
bool IsShortNameValid(std::string_view name);
}  // namespace NameRules
