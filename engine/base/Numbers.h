// Numbers from data, checked; numbers as text, the same on every device but for N0, which players read.
#pragma once
#include <cstdint>
#include <string>
#include <string_view>

// Cut toward zero. Raises std::out_of_range when an int can't hold it.
int ToInt32(double value);
int RoundHalfUp(double value);  // cut toward zero, and one more when at least a half was cut off
int RoundHalfToEven(double value);

// Raises std::domain_error when the divisor is 0.
int Remainder(int value, int divisor);

// The whole text as a number. Raises std::invalid_argument when it isn't one, std::out_of_range when it is too large.
int ToInt32(std::string_view text);
std::int64_t ToInt64(std::string_view text);

// The same without an error: false, and nothing changed, unless the whole text is a plain number that fits.
bool ReadNumber(std::string_view text, int& number);
bool ReadNumber(std::string_view text, float& number);
bool ReadNumber(std::string_view text, double& number);

std::string N0(std::int64_t value);                  // 1234567 is "1,234,567"
std::string Fixed(double value, int decimals);       // 1.25 with 1 is "1.3": a half goes away from zero
std::string Padded(std::int64_t value, int digits);  // 7 with 2 is "07"
