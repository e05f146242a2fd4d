#pragma once
#include <string>
#include <string_view>

// SHA-256, as 64 lower-case hexadecimal digits.
std::string Checksum(std::string_view text);
