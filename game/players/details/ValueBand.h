#pragma once
#include <cstddef>

// How good an ability or rating is: 0 below 70, then 70s, 80s, and 3 from 90 on.
constexpr std::size_t ValueBand(int value) { return value >= 90 ? 3 : value >= 80 ? 2 : value >= 70 ? 1 : 0; }
