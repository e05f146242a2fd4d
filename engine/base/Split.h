// Parts of a text, and the place of a part.
#pragma once
#include <cstddef>
#include <string>
#include <string_view>
#include <vector>

std::string_view Trimmed(std::string_view text);
// Without empty parts; blanks around them are dropped.
std::vector<std::string> Split(std::string_view text, char separator);
// Parted by blanks, tabs and line breaks.
std::vector<std::string> Words(std::string_view text);

// "file:line: ", by an offset into the text; before its start counts as the first line.
int LineOf(std::string_view text, std::ptrdiff_t offset);
std::string Where(std::string_view file, int line);
