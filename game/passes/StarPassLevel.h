// How experience makes the levels of a star pass, and what they cost.
#pragma once
#include <algorithm>

namespace StarPassLevel {
constexpr int experience = 125, highest = 100, gems = 43;

constexpr int Of(int totalExp) { return std::clamp(totalExp / experience, 0, highest); }
constexpr int ExpInside(int totalExp) { return std::max(0, totalExp) % experience; }
constexpr bool CanBuy(int totalExp, int levels) { return levels >= 1 && levels <= highest - Of(totalExp); }
}  // namespace StarPassLevel
