// Arithmetic with a defined result where the language leaves it open.
#pragma once
#include <cstdint>
#include <limits>
#include <stdexcept>

// Truncates toward zero. Infinity gives the smallest integer, no number gives 0, values out of range the nearest bound.
constexpr std::int32_t ToInt32(double value) {
    constexpr std::int32_t low = std::numeric_limits<std::int32_t>::min(), high = std::numeric_limits<std::int32_t>::max();
    if (value != value) return 0;
    if (value == std::numeric_limits<double>::infinity() || value <= low) return low;
    return value >= high ? high : static_cast<std::int32_t>(value);
}

// A whole division whose divisor comes from data: zero throws instead of ending the program.
constexpr int Divide(int dividend, int divisor) {
    if (divisor == 0) throw std::domain_error("Division by zero");
    return divisor == -1 ? ToInt32(-static_cast<double>(dividend)) : dividend / divisor;
}
