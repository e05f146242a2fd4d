#pragma once
#include <string_view>

// The nation index of a region's two-letter code, such as "FR"; 0 if the game knows none.
int NationOfRegion(std::string_view code);
