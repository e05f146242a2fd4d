// Lengths of texts as players and stored limits count them. A character beyond the basic plane counts as two units.
#pragma once
#include <string>
#include <string_view>

size_t Utf16Length(std::string_view text);
// The beginning of the text, whole characters only, with at most so many units.
std::string CutToUtf16(std::string_view text, size_t units);
void RemoveLastCharacter(std::string& text);
