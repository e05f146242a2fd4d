#pragma once
#include <limits>

// Cut toward zero, for formulas that may leave the range: infinity gives the smallest int, no number gives 0, the rest the nearest bound.
constexpr int SaturatedInt(double value) {
    constexpr int low = std::numeric_limits<int>::min(), high = std::numeric_limits<int>::max();
    if (value != value) return 0;
    if (value == std::numeric_limits<double>::infinity() || value <= low) return low;
    return value >= high ? high : static_cast<int>(value);
}

// For stored numbers, which may be anything: the result stops at the nearest bound.
constexpr int SaturatedSum(int a, int b) { return SaturatedInt(static_cast<double>(a) + b); }
constexpr int SaturatedDifference(int a, int b) { return SaturatedInt(static_cast<double>(a) - b); }
